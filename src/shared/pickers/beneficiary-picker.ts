import { Component, contentChild, ErrorHandler, inject, input, output, TemplateRef } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { told } from '@framework/core/state/failures';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BeneficiaryFilterPipe } from '@shared/text/filter-pipes';
import { BeneficiariesCardComponent } from '@shared/tiles/beneficiaries-card';
import { catchError, map, type Observable, of, Subject, switchMap, take } from 'rxjs';
import { PickerListComponent } from './picker-list';

/** The customer chooses who gets the money, or adds somebody. A template `#tile` takes the place of the usual one. */
@Component({
  selector: 'ravo-beneficiary-picker',
  imports: [BeneficiariesCardComponent, PickerListComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-picker-list hasSearch [of]="of()" [items]="beneficiaries()" [tile]="ownTile() ?? tile" [filter]="filter" [none]="none()">
      @if (add$.observed) {
        <div>
          <zui-button
            type="full"
            typeStyle="primary"
            leftIcon="plus"
            [id]="addId()"
            [text]="'common.new_beneficiary' | translate"
            (execute)="add$.next()"
          />
        </div>
      }
    </ravo-picker-list>
    <ng-template #tile let-beneficiary>
      <ravo-beneficiaries-card [type]="type()" [beneficiary]="beneficiary" (actionEvent)="choose(beneficiary)" />
    </ng-template>
  `,
  styles: ':host { display: block; }',
})
export class BeneficiaryPickerComponent<T extends Beneficiary | SendoraBeneficiary = Beneficiary> {
  readonly beneficiaries = input.required<readonly T[] | null | undefined>();
  /** Where they come from. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly type = input<ReturnType<BeneficiariesCardComponent['type']>>();
  readonly none = input<TextKey | null>();
  readonly addId = input('new-beneficiary');
  /** Has to be answered before the choice counts. */
  readonly before = input<((beneficiary: T) => Observable<unknown>) | null>();
  readonly chosen = output<T>();
  /** The button shows only if this has a listener. */
  protected readonly add$ = new Subject<void>();
  readonly add = outputFromObservable(this.add$);

  readonly #errors = inject(ErrorHandler);
  readonly #taps = new Subject<T>();
  protected readonly ownTile = contentChild('tile', { read: TemplateRef });
  protected readonly filter = new BeneficiaryFilterPipe().transform;

  constructor() {
    this.#taps
      .pipe(
        switchMap((beneficiary) =>
          (this.before()?.(beneficiary) ?? of(null)).pipe(
            take(1),
            map(() => beneficiary),
            catchError((failure) => told(failure, this.#errors)),
          ),
        ),
        takeUntilDestroyed(),
      )
      .subscribe((beneficiary) => this.chosen.emit(beneficiary));
  }

  /** The newest choice is the one that counts. */
  choose(beneficiary: T): void {
    this.#taps.next(beneficiary);
  }
}
