/*
 * Holds the search text and the section choice of the beneficiary list. The choices are the menu
 * items left by the user facade's filter, and the value of the choice is the item's id, by which
 * the page finds its section.
 */
import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { searchField } from '@shared/fields/search-field';
import { BENEFICIARY_SECTION_ITEMS } from '@shell/navigation/menus';
import { type SectionId } from '../sections';

/** Begins with the first section that the customer's roles allow. There may be none: a banner opens the hub without asking. */
export class BeneficiaryManagementSearchForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #allowed = inject(UserFacade).filterMenuItems(BENEFICIARY_SECTION_ITEMS);

  readonly searchField = searchField();
  /**
   * The value may be null, and with no allowed item the default is undefined, so readers have to
   * allow for no section.
   */
  readonly beneficiarySections = new ZuiSelectModel<(typeof BENEFICIARY_SECTION_ITEMS)[number], SectionId | null>({
    data: this.#allowed,
    valueGetter: ({ id }) => id,
    textGetter: ({ text }) => this.#texts.instant(text),
    defaultValue: this.#allowed.at(0)?.id,
  });

  /**
   * The fields of a subclass are set only after `super()` returns, so `init()` has to be called
   * here, when both fields exist.
   */
  constructor() {
    super();
    this.init();
  }
}
