/*
 * Lists the tax countries with their tax IDs and offers to add another while there is room. It
 * changes nothing itself: adding and removing are reported through outputs, and the list comes
 * back through the countries input. Names are looked up in the list of FATCA countries, which the
 * main page asks for and this component merely reads.
 */
import { Component, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { descriptionOf } from '@domains/common/models/description-of';
import { type TaxCountryEntry } from '@domains/settings/models/kyc-options';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ValueComponent } from '@shared/display/value';
import { RemovableComponent } from '@shared/settings/removable';
import { SectionComponent } from '@shared/settings/section';

/** The countries in which the customer pays tax. */
@Component({
  selector: 'ravo-country-list',
  imports: [RemovableComponent, SectionComponent, TranslatePipe, ValueComponent, ZuiButtonComponent, ZuiTextComponent],
  template: `
    <ravo-section heading="private.settings.my_information.countries.title">
      @for (entry of countries(); track $index) {
        <ravo-removable [name]="nameOf(entry)" (remove)="deleteCountryClicked.emit(entry)">
          <zui-text weight="bold">{{ nameOf(entry) }}</zui-text>
          <zui-text fontSize="xs" color="secondary"><ravo-value [text]="entry.taxId" /></zui-text>
        </ravo-removable>
      }
      @if (countries().length < maxCountries()) {
        <zui-button
          id="addCountry"
          type="full"
          typeStyle="tertiary"
          leftIcon="plus"
          [text]="'private.settings.my_information.countries.add_country' | translate"
          (execute)="addCountryClicked.emit()"
        />
      }
    </ravo-section>
  `,
  styles: ':host { display: block; }',
})
export class CountryListComponent {
  readonly countries = input.required<readonly TaxCountryEntry[]>();
  /**
   * With a maximum of 3, two entries still show the add button and three hide it.
   */
  readonly maxCountries = input.required<number>();

  readonly addCountryClicked = output();
  /**
   * Hands over the entry itself and not its position, although the template tracks the rows by
   * index.
   */
  readonly deleteCountryClicked = output<TaxCountryEntry>();

  /**
   * Undefined until the list arrives. As a signal read during rendering it brings the names up to
   * date by itself once it does.
   */
  readonly #names = toSignal(inject(CommonFacade).fatcaCountriesResponse.value$);

  protected nameOf({ country }: TaxCountryEntry): string | undefined {
    // The list's name wins over the one stored with the entry, and the bare key comes last. An
    // entry with key 'FR' and description 'France' shows 'France' while the list is missing, and
    // 'FR' if it has no description either. Since ?? skips just null and undefined, an empty
    // description would be shown as it is.
    return descriptionOf(this.#names(), country.key) ?? country.description ?? country.key;
  }
}
