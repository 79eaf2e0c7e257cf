/*
 * Offers examples of buttons, headers, form fields, notes and similar building blocks as a list of
 * titled panels. The list is the whole content of the page, bound once to the shared panels
 * component, which receives classes and takes care of showing them. There is no state here and
 * nothing flows back.
 */
import { Component } from '@angular/core';
import { ButtonsExampleComponent } from '../examples/buttons-example';
import { FooterExampleComponent } from '../examples/footer-example';
import { IpsHeaderExampleComponent } from '../examples/header-example';
import { HorizontalKeyAmountExampleComponent } from '../examples/horizontal-key-amount-example';
import { HorizontalKeyValueExampleComponent } from '../examples/horizontal-key-value-example';
import { InputExampleComponent } from '../examples/input-example';
import { NoteExampleComponent } from '../examples/note-example';
import { NotificationExampleComponent } from '../examples/notification-example';
import { OtpValidationExampleComponent } from '../examples/otp-validation-example';
import { WizardExampleComponent } from '../examples/wizard-example';
import { type Panel, PlaygroundPanelsComponent } from '../panel/panels';

@Component({
  selector: 'ravo-app-components-html-view',
  imports: [PlaygroundPanelsComponent],
  template: '<playground-panels class="c-playground-content" [panels]="panels" />',
})
export class ComponentsHtmlViewComponent {
  /**
   * The readonly type stops the list from being changed in place through this field. Since the
   * examples are imported statically at the top, their code loads together with this page and not
   * panel by panel.
   */
  protected readonly panels: readonly Panel[] = [
    { title: 'Buttons', example: ButtonsExampleComponent },
    { title: 'Footer', example: FooterExampleComponent },
    { title: 'Headers', example: IpsHeaderExampleComponent },
    { title: 'Horizontal Key Amount Component', example: HorizontalKeyAmountExampleComponent },
    { title: 'Horizontal Key Value Component', example: HorizontalKeyValueExampleComponent },
    { title: 'Form Fields', example: InputExampleComponent },
    { title: 'Note', example: NoteExampleComponent },
    { title: 'Notification', example: NotificationExampleComponent },
    { title: 'otp & mfa Component', example: OtpValidationExampleComponent },
    { title: 'Wizard', example: WizardExampleComponent },
  ];
}
