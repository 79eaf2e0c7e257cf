import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { DebitCardComponent } from '@shared/tiles/debit-card';
import { type AnyCard, factsOf } from './stop-reissue-cards';

/** The card that is stopped, with an Edit link where the flow has one. */
@Component({
  selector: 'ravo-stopped-card',
  imports: [DebitCardComponent, GenericWrapperComponent, TranslatePipe],
  template: `
    @let it = facts();
    <ravo-generic-wrapper [header]="canEdit()" [action]="'common.edit' | translate" (actionEvent)="edit.emit()">
      <ravo-debit-card type="default" [isLinkable]="false" [name]="it.name" [number]="it.number" [status]="it.status" [date]="it.expiry" />
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: block; }',
})
export class StoppedCardComponent {
  readonly card = input.required<AnyCard | null | undefined>();
  readonly canEdit = input(false);
  readonly edit = output();

  protected readonly facts = computed(() => factsOf(this.card()));
}
