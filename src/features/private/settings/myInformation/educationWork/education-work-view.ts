/*
 * Shows the employment part of the KYC draft and, on proceed, posts the complete draft and moves
 * the flow to the one-time password step. The draft holds codes, so the page loads the lists of
 * employment statuses, regions and cities and rebuilds its rows whenever one of them emits.
 * Nothing on the page changes the draft.
 */
import { Component, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { map, merge, type Observable } from 'rxjs';
import { dateText, keyOf, titleCase } from '../texts';

/** The customer's employment, to be read only. Proceed sends the whole draft. */
@Component({
  selector: 'ravo-settings-my-information-edit-education-work-view',
  imports: [NotLoadedComponent, PageFootComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information">
      <ravo-not-loaded [of]="lists" />
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-page-foot>
        <zui-button
          id="confirmEducationWork"
          type="full"
          typeStyle="secondary"
          [text]="'common.proceed' | translate"
          (execute)="proceed()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class SettingsMyInformationEducationWorkViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #customers = inject(CustomersFacade);
  readonly #common = inject(CommonFacade);
  /**
   * Taken once, when the page is created. The rows and the request both use this same object, so
   * what is sent is what was shown.
   */
  readonly #draft = this.#customers.kycCustomerDataDraft;

  protected readonly lists = [
    this.#common.employmentsStatusResponse,
    this.#common.regionsResponsePrivate,
    this.#common.citiesByRegionResponse,
  ];
  /** Made again with each list that arrives. */
  protected readonly boxes: Signal<readonly RecordBox[]>;

  constructor() {
    // The region of work decides which cities are loaded. If it is missing or empty, the region of
    // the national address is used; without either, no cities are asked for.
    const region = this.#draft.educationAndWork?.regionCode || this.#draft.nationalAddress?.regionCode;
    this.#common.loadEmploymentsStatus();
    this.#common.loadRegionsPrivate();
    if (region) this.#common.loadCitiesByRegions(region);
    // The emitted values are ignored; each one is only a signal to look the names up again through
    // the facade. With merge a single list is enough to refresh the rows, where combineLatest
    // would wait for all three. The initial value puts the rows on the page before any list has
    // come. Assigned in the constructor because toSignal needs the injection context.
    this.boxes = toSignal(merge(...this.lists.map(({ value$ }) => value$ as Observable<unknown>)).pipe(map(() => this.#employment())), {
      initialValue: this.#employment(),
    });
  }

  /**
   * The request isn't subscribed to here. The flow receives it together with the event, and the
   * event is meant to follow the request.
   */
  protected proceed(): void {
    this.#activeFlow.sendEventAfter(this.#customers.postUserInformationUpdate(this.#draft), { name: 'otp' });
  }

  /**
   * Builds the rows afresh on each call, because the names for status, region and city are looked
   * up at that moment and a kept result would go stale. A draft without employment still gives all
   * the rows, with undefined passed to the formatters and lookups.
   */
  #employment(): readonly RecordBox[] {
    const work = this.#draft.educationAndWork;
    return [
      {
        title: keyOf('employment_details'),
        rows: [
          [keyOf('employer_name'), titleCase(work?.employerName)],
          [keyOf('date_of_joining'), dateText(work?.dateOfJoining)],
          [keyOf('employer_business'), this.#common.setEmploymentStatus(work?.employerStatus)],
          [keyOf('job_title'), titleCase(work?.jobTitle)],
          [keyOf('occupation'), titleCase(work?.occupationDesc)],
          [keyOf('work_region'), this.#common.setRegion(work?.regionCode)],
          [keyOf('work_city'), this.#common.setCitiesByRegion(work?.cityCode)],
          [keyOf('work_phone'), work?.workTelephone],
        ],
      },
    ];
  }
}
