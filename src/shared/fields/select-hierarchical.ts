import { booleanAttribute, Component, computed, input, linkedSignal, viewChild } from '@angular/core';
import { CodeTree, type CodeTreeNode } from '@domains/common/models/code-tree';
import { type ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { choicesOf, holdOnlyShown } from '@kit/forms/model/choices';
import { ChoiceRowComponent } from './choice-sheet/choice-row';
import { ChoiceSheetComponent } from './choice-sheet/choice-sheet';

/** Choices that form a tree, such as purposes by category. The sheet lists one level at a time; its title leads back up. */
@Component({
  selector: 'ravo-select-hierarchical',
  imports: [ChoiceRowComponent, ChoiceSheetComponent],
  template: `
    <ravo-choice-sheet
      [model]="model()"
      [level]="level().childrens"
      [shown]="current()"
      [sheetTitle]="parent()?.description || headerTitle()"
      [canGoBack]="!!parent()"
      [showSearch]="showSearch()"
      [list]="byCode"
      [marked]="model().value?.code"
      (picked)="pick($event)"
      (titlePress)="goUp()"
    >
      <ng-template #chosen let-node>{{ node.description }}</ng-template>
      <ng-template #row let-node let-isSelected="isSelected">
        <ravo-choice-row [isSelected]="isSelected">{{ node.description }}</ravo-choice-row>
      </ng-template>
    </ravo-choice-sheet>
  `,
})
export class SelectHierarchicalComponent {
  /** Its choices are the nodes at the top, its value a node or any record with a code and a description. */
  readonly model = input.required<ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode | null>>();
  readonly headerTitle = input<string | null>();
  readonly showSearch = input(false, { transform: booleanAttribute });

  protected readonly byCode = { searchBy: 'description', valueGetter: ({ code }: CodeTreeNode) => code };
  private readonly sheet = viewChild.required(ChoiceSheetComponent);
  readonly #top = choicesOf<CodeTreeNode>(this.model);
  readonly #tree = computed(() => new CodeTree({ childrens: [...this.#top()] }));
  readonly #found = computed(() => {
    const code = this.model().value?.code;
    return code ? this.#tree().findByCode(code) : undefined;
  });
  /** A purpose that the tree lacks is shown all the same: it would be sent unseen. */
  protected readonly current = computed(() => {
    const value = this.model().value;
    return this.#found() ?? (value?.description ? value : undefined);
  });
  /** The node whose children are listed: that of the value, until the customer goes elsewhere. */
  protected readonly parent = linkedSignal(() => this.#found()?.parent);
  protected readonly level = computed(() => this.parent() ?? this.#tree());

  constructor() {
    holdOnlyShown(this.model, this.#top.arrived, (value) => {
      const { code, description } = value as CodeTreeNode;
      return !!description || (!!code && !!this.#tree().findByCode(code));
    });
  }

  protected pick(node: CodeTreeNode): void {
    if (node.hasChildrens()) return this.parent.set(node);
    this.model().value = node;
    this.sheet().close();
  }

  protected goUp(): void {
    const parent = this.parent();
    if (parent) return this.parent.set(parent.parent);
    this.model().value = null;
    this.sheet().close();
  }
}
