/*
 * Shows a selector over a small tree of two levels, with one of the leaves chosen at the start.
 * The form sets up its model first; the component then hands it the top nodes of the tree.
 */
import { Component } from '@angular/core';
import { CodeTree, CodeTreeNode } from '@domains/common/models/code-tree';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';

/**
 * Builds a node whose `originalModel` repeats the code as its key. Without `childrens` the node is
 * a leaf.
 */
const node = (code: string, description: string, childrens: CodeTreeNode[] = []) =>
  new CodeTreeNode({ code, description, childrens, originalModel: { key: code, description } });

const HIERARCHICAL_SELECTOR_EXAMPLE_TREE = new CodeTree({
  childrens: [
    node('1', 'first', [node('11', 'first first'), node('12', 'first second')]),
    node('2', 'second', [node('21', 'second first'), node('22', 'second second')]),
  ],
});

class HierarchicalSelectorExampleForm extends ZuiFormModel {
  /**
   * The value is the chosen node itself, not its code. The default is a separate object with the
   * code and description of leaf '11', not the node in the tree.
   */
  readonly selectorExample = new ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode>({
    valueGetter: (chosen) => chosen,
    textGetter: ({ description }) => description ?? '',
    label: 'Example',
    emptyText: 'Please select',
    defaultValue: new CodeTreeNode({ code: '11', description: 'first first' }),
    validators: [ZuiValidators.required],
  });

  /**
   * `init()` has to wait for `selectorExample`, which is assigned just after `super()`.
   */
  constructor() {
    super();
    this.init();
  }
}

@Component({
  selector: 'ravo-app-hierarchical-selector-component-example-view',
  imports: [SelectHierarchicalComponent],
  template: '<ravo-select-hierarchical [model]="form.selectorExample" />',
})
export class HierarchicalSelectorExampleComponent {
  protected readonly form = new HierarchicalSelectorExampleForm();

  constructor() {
    this.form.selectorExample.setData(HIERARCHICAL_SELECTOR_EXAMPLE_TREE.childrens);
  }
}
