/*
 * Takes in a password, with an eye to show it and a link beside it. Typed text goes through the
 * cleaning of the sanitized base class, but keeps its case and its outer blanks. `showPassword`
 * and `platformType` together give the type of the input, while Enter, the caps lock state and a
 * press of the link leave as outputs.
 */
import { Component, computed, inject, input, output, signal, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { provideFormField, ZuiFocusableElementDirective } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { ZuiNamedByDirective } from '../frame/named-by';
import { ZUI_VISIBILITY_TEXTS } from '../frame/visibility-texts';
import { type ZuiPasswordFieldModel } from '../model/text-models';
import { ZuiSanitizedInputComponent } from './sanitized-input';
import { ZuiTextInputDirective } from './text-input';

@Component({
  selector: 'zui-password-field',
  imports: [
    ReactiveFormsModule,
    TranslatePipe,
    ZuiFocusableElementDirective,
    ZuiFormFieldInputWrapperComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextInputDirective,
  ],
  templateUrl: './password-field.html',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiPasswordFieldComponent)],
  host: { class: 'zui-form-field--password' },
})
export class ZuiPasswordFieldComponent extends ZuiSanitizedInputComponent<ZuiPasswordFieldModel> {
  /** Such as "Forgot?", before the eye. */
  readonly linkText = input<string | null>(null);
  readonly inputMode = input<string | null>();
  /** "mobile" hides the characters of a plain text input: some keyboards offer less for a password. */
  readonly platformType = input<'desktop' | 'mobile'>('desktop');
  readonly autocomplete = input('new-password');
  /**
   * Stops the text input from trimming on Enter and on blur, so ' a b ' stays ' a b '.
   */
  override readonly keepsBlanks = true;

  readonly clickLink = output();
  readonly enterKeyPress = output();
  readonly capsLockEnabled = output<boolean>();

  readonly showPassword = signal(false);
  protected readonly isMobile = computed(() => this.platformType() === 'mobile');
  /**
   * With "mobile" the type is 'text' whatever `showPassword` says, so hiding the characters can't
   * rest on the type there.
   */
  protected readonly inputType = computed(() => (this.isMobile() || this.showPassword() ? 'text' : 'password'));

  readonly #neighbours = inject(ZuiNamedByDirective, { optional: true });
  /** What the eye does, then the field that it belongs to. */
  protected readonly eyeNames = computed(() => {
    const { id } = this.model();
    // A list of ids parted by blanks: the id "pw" gives "pw_eye pw_label". `trim` takes off the
    // blank that is left when no neighbour adds a name.
    return `${id}_eye ${id}_label ${this.#neighbours?.zuiNamedBy() ?? ''}`.trim();
  });

  constructor() {
    super();
    inject(DefaultLocalesService).setDefaultLocales(ZUI_VISIBILITY_TEXTS);
  }

  /** A password keeps its letters as they are. */
  override sanitize(typed: string): string {
    // The explicit false overrides the default taken from `forceUppercase`; Arabic digits may
    // still be replaced.
    return super.sanitize(typed, false);
  }

  protected keydown(event: KeyboardEvent): void {
    if (event.key?.toLowerCase() === 'enter') this.enterKeyPress.emit();
    this.reportCapsLock(event);
  }

  /**
   * Emits the state at each event that can tell it, not only when it changes.
   */
  protected reportCapsLock(event: KeyboardEvent | MouseEvent): void {
    // Autofill raises key events that lack `getModifierState`.
    if (event.getModifierState) this.capsLockEnabled.emit(event.getModifierState('CapsLock'));
  }

  protected onClickLink(event: Event): void {
    // Comes before the check, so the link of a disabled field doesn't navigate either.
    event.preventDefault();
    if (!this.isDisabled()) this.clickLink.emit();
  }
}
