import { Component, inject, input, type OnInit } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';

/** The journey's reference number, and below it what the customer agrees to by going on. */
@Component({
  selector: 'ravo-journey-lines',
  imports: [TermsAndConditionsComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <zui-text align="center" weight="bold" fontSize="s">
      {{ 'public.auth.enrollment_reference' | translate }} <span class="ltr">{{ reference()?.enrollmentReference }}</span>
    </zui-text>
    @if (documents().includes('LOGIN')) {
      <ravo-terms-and-conditions (linkClicked)="terms.openTerms('LOGIN')" />
    }
    @if (documents().includes('FATCA')) {
      <ravo-terms-and-conditions
        [config]="{
          nonClickableText: 'public.auth.tax_resident_non_clickable_text.before' | translate,
          clickableText: 'public.auth.tax_resident_clickable_text' | translate,
          nonClickableAfterText: 'public.auth.tax_resident_non_clickable_text.after' | translate,
        }"
        (linkClicked)="terms.openTerms('FATCA')"
      />
    }
  `,
  styles: ':host { display: grid; gap: var(--zui-space-2); margin-block-start: var(--zui-space-4); }',
})
export class JourneyLinesComponent implements OnInit {
  readonly documents = input<readonly ('LOGIN' | 'FATCA')[]>(['LOGIN']);

  protected readonly terms = inject(TermsFacade);
  protected readonly reference = toSignal(inject(RegisterFacade).referenceResponse.value$);

  ngOnInit(): void {
    for (const purpose of this.documents()) this.terms.loadTerms(purpose);
  }
}
