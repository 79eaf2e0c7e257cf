import { Component, computed, inject } from '@angular/core';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { BENEFICIARY_KIND } from './beneficiary-kind';

/** The beneficiary is deleted. */
@Component({
  selector: 'ravo-beneficiaries-delete-beneficiary-success',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary [title]="kind.delete.title" [note]="{ lines: [kind.delete.success] }" [finish]="finish" [back]="finish">
      <ravo-record-boxes [boxes]="boxes()" />
    </ravo-summary>
  `,
})
export class DeleteBeneficiarySuccessComponent {
  protected readonly kind = inject(BENEFICIARY_KIND);

  readonly #deleted = this.kind.facade.selectedBeneficiary;

  protected readonly finish = { event: 'finish', clear: () => this.kind.facade.reset() };
  protected readonly boxes = computed(() => {
    if (!this.#deleted) return [];
    const box = this.kind.delete.box(this.#deleted);
    // Whoever is deleted isn't active any more.
    const rows = box.rows?.filter((row) => row && row[1] !== this.#deleted?.status);
    return [{ ...box, title: this.kind.delete.deletedTitle ?? box.title, rows }];
  });
}
