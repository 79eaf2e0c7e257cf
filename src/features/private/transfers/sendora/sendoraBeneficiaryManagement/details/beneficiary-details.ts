/*
 * Turns a beneficiary into one titled box of translated label keys and values, and passes the
 * box's edit event on to the parent.
 */
import { Component, computed, EventEmitter, input, Output } from '@angular/core';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { key } from '../beneficiary-texts';
import { beneficiaryRows } from './beneficiary-rows';

/** The card that shows a beneficiary. Who listens to `edit` offers to change them. */
@Component({
  selector: 'ravo-beneficiary-details',
  imports: [RecordBoxesComponent],
  template: '<ravo-record-boxes [boxes]="boxes()" (edit)="edit.emit()" />',
  styles: ':host { display: block; }',
})
export class SendoraBeneficiaryDetailsComponent {
  readonly beneficiary = input.required<SendoraBeneficiary | null | undefined>();
  /** What MoneyGram has asked for in the form. */
  readonly dynamicFields = input<readonly SendoraMGDynamicField[] | null>();
  /**
   * An `EventEmitter` and not `output()`, because `observed` below tells whether a parent listens.
   */
  @Output() readonly edit = new EventEmitter<void>();

  /**
   * No beneficiary gives no box at all, not an empty one. `observed` is not a signal: it is read
   * when the boxes are computed, and a listener added later shows only after an input changes.
   */
  protected readonly boxes = computed((): readonly RecordBox<'form'>[] => {
    const beneficiary = this.beneficiary();
    if (!beneficiary) return [];
    const rows = beneficiaryRows(beneficiary, this.dynamicFields() ?? []).map(([label, value]) => [key(label), value] as const);
    return [{ title: key('beneficiary_details'), step: this.edit.observed ? 'form' : undefined, rows }];
  });
}
