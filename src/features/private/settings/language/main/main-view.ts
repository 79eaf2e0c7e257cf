/*
 * Lets the customer choose the app's language and saves the choice. The choices come from the
 * facade and feed the radio field, which is preset to the default language until the customer
 * picks one. Saving posts the code and then sends back, the one event this flow knows, which ends
 * it.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type LanguageChoice, LanguagesFacade } from '@domains/common/facades/languages-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { BoxComponent } from '@shared/display/box/box';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { defer, takeUntil } from 'rxjs';

/** The language of the app, which the bank keeps as the customer's own. */
@Component({
  selector: 'ravo-settings-language-main-view',
  imports: [
    BoxComponent,
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiRadioFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.language.title">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.settings.language.english_avalaible'] }" />
      <ravo-box type="card"><zui-radio-field [model]="radioField" /><ravo-not-loaded [of]="source" /></ravo-box>
      <ravo-page-foot>
        <zui-button
          id="proceed"
          type="full"
          typeStyle="secondary"
          [text]="'private.settings.language.save_changes' | translate"
          (execute)="save()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class SettingsLanguageMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #languages = inject(LanguagesFacade);
  protected readonly source = this.#languages.radioDataContentResponse;
  /**
   * One stream serves both the radio field's data and the preselection in the constructor, so the
   * two follow the same answer.
   */
  readonly #choices$ = this.source.valueNotNull$;

  protected readonly radioField = new ZuiSelectModel<LanguageChoice, string | undefined>({
    label: inject(TranslateService).stream('private.settings.language.change_language'),
    data: this.#choices$,
    // Whether a language can be picked is decided by the choice itself, not by this page.
    isDisabledGetter: ({ disabled }: LanguageChoice) => disabled,
  });

  constructor() {
    this.#languages.loadLangRadioButtons();
    // The preselection waits for the choices and is repeated if they arrive again, but stops at
    // the first change of the field, so a late answer can't overwrite what the customer picked.
    // The value is set without an emission, since one on valueChange$ would end this subscription.
    // takeUntilDestroyed has no argument and therefore must be called in the constructor.
    this.#choices$
      .pipe(takeUntil(this.radioField.valueChange$), takeUntilDestroyed())
      .subscribe(() => this.radioField.setValueNoEmit(this.#languages.defaultLanguageCode));
  }

  protected save(): void {
    // The cast admits null because the field can be empty, for instance when save is pressed
    // before the choices have come.
    const code = this.radioField.value as string | null;
    // With no code, null or empty, nothing is posted and the page stays. Otherwise defer holds
    // back the call to postPreferedLang until the stream is subscribed to, so the request is made
    // under sendEventAfter's control and not while its arguments are put together.
    if (code)
      this.#activeFlow.sendEventAfter(
        defer(() => this.#languages.postPreferedLang(code)),
        { name: 'back' },
      );
  }
}
