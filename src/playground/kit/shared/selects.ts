/*
 * Shows the single select with plain, grouped, account, card and amount choices, then a tree
 * select and a multi select. The short helpers at the top build the sample data and the texts that
 * the models have in common. Each field on the page is driven by its own autocomplete model, where
 * getters tell which part of a choice is its value and, for some, its text. The multi select
 * additionally keeps its picks in a subject that the template feeds back to it.
 */
import { Component } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { Card } from '@domains/cards/models/card';
import { Amount } from '@domains/common/models/amount';
import { MAX_AMOUNT } from '@domains/common/models/app-constants';
import { CodeTreeNode } from '@domains/common/models/code-tree';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { MultiSelectComponent } from '@shared/fields/multi-select/multi-select';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { SelectComponent } from '@shared/fields/select/select';
import { BehaviorSubject } from 'rxjs';
import { sayText } from '../forms/say-text';
import { SayPipe } from '../say';

/**
 * Without a second argument, display is passed on as undefined.
 */
const sar = (value: number, display?: string) => new Amount({ value, currency: 'SAR', decimals: 2, display });
/**
 * Used as valueGetter where the whole choice, not one of its fields, is the value of the model.
 */
const itself = <T>(choice: T) => choice;
/**
 * The rest parameter makes a leaf carry an empty array of childrens, not undefined.
 */
const node = (code: string, description: string, ...childrens: CodeTreeNode[]) => new CodeTreeNode({ code, description, childrens });
/**
 * Numbers run from the first argument upwards: jobs(4, 3) yields the values 4, 5 and 6, with
 * "Occupation 4" to "Occupation 6" as texts.
 */
const jobs = (from: number, size: number) => Array.from({ length: size }, (_, i) => ({ value: from + i, text: `Occupation ${from + i}` }));
/**
 * Meant to be spread into the options of a model. Options written after the spread win over these,
 * so a model can replace searchBy or emptyText by naming it below.
 */
const label = (text: string) => ({ label: sayText(text), emptyText: sayText('Please select|يرجى الاختيار'), searchBy: 'text' });

@Component({
  imports: [MultiSelectComponent, SayPipe, SelectComponent, SelectHierarchicalComponent],
  template: `
    <h2 class="p-title">{{ 'One of a list|واحد من قائمة' | say }}</h2>
    <ravo-select showSearch [model]="job" />
    <ravo-select [model]="grouped" />
    <ravo-select type="account" isLink [model]="account" />
    <ravo-select type="card" [model]="card" />
    <ravo-select type="amount" [model]="limit" />
    <h2 class="p-title">{{ 'A tree|شجرة' | say }}</h2>
    <ravo-select-hierarchical showSearch [model]="purpose" />
    <h2 class="p-title">{{ 'Several|عدة خيارات' | say }}</h2>
    <ravo-multi-select [isLoading]="true" [model]="incomes" [selectedItems$]="selected" (selectedCheckItems)="selected.next($event)" />
  `,
})
export class SelectSamples {
  protected readonly job = new ZuiAutocompleteModel({
    ...label('Occupation|المهنة'),
    data: jobs(1, 200),
    validators: [ZuiValidators.required],
  });
  /**
   * The choices sit one level down, in the jobs of a group. The second call starts at 4, where the
   * first ends at 3, so values stay unique across groups; the default 5 is therefore the second
   * job of Schools.
   */
  protected readonly grouped = new ZuiAutocompleteModel({
    ...label('Occupation by field|المهنة حسب المجال'),
    data: [
      { value: 'health', text: 'Health', jobs: jobs(1, 3) },
      { value: 'schools', text: 'Schools', jobs: jobs(4, 3) },
    ],
    // The parameter type asks for no more than a value, which both a group and a job have.
    valueGetter: (choice: { value: unknown }) => choice.value,
    defaultValue: 5,
  });
  /**
   * The IBAN is the value, so the default has to be written exactly like the iban of an entry;
   * here it is that of the second account.
   */
  protected readonly account = new ZuiAutocompleteModel({
    ...label('From|من'),
    data: [
      new Account({ nickName: 'Salary', status: 'ACTIVE', iban: 'SA0380000000608010167519', balance: sar(8450.25) }),
      new Account({ nickName: 'Savings for the house', status: 'ACTIVE', iban: 'SA0380000000608010167527', balance: sar(12345678.9) }),
    ],
    valueGetter: ({ iban }) => iban,
    textGetter: ({ nickName }) => nickName ?? '',
    defaultValue: 'SA0380000000608010167527',
  });
  /**
   * The two cards differ in their last four digits alone. The masked number serves as the value,
   * so these endings must stay distinct, and the default must repeat the built string in full,
   * spaces and asterisks included.
   */
  protected readonly card = new ZuiAutocompleteModel({
    ...label('Card|البطاقة'),
    data: ['1111', '4711'].map(
      (end) =>
        new Card({
          nickName: 'Travel',
          number: `4111 **** **** ${end}`,
          cardType: 'Platinum',
          balance: sar(-812.4),
          cardLimit: sar(20000),
        }),
    ),
    valueGetter: ({ number }) => number,
    defaultValue: '4111 **** **** 4711',
  });
  /**
   * The value is an entire Amount. The default is a separate object with the same figures as the
   * middle entry, not that entry itself.
   */
  protected readonly limit = new ZuiAutocompleteModel({
    ...label('Limit|الحد'),
    data: [sar(5000), sar(10000), sar(MAX_AMOUNT, 'The balance of my account')],
    valueGetter: itself,
    // Falls back to an empty text when display is null or undefined.
    textGetter: ({ display }) => display ?? '',
    defaultValue: sar(10000),
  });
  /**
   * Two branches with children and one top-level leaf, so the tree has paths of different depth.
   * The value is a whole node, and the default is a newly built one with the code and description
   * of the second child of Family.
   */
  protected readonly purpose = new ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode>({
    ...label('Purpose of the transfer|الغرض من التحويل'),
    data: [
      node('1', 'Family', node('11', 'Support of the family'), node('12', 'Gift')),
      node('2', 'Services', node('21', 'Rent'), node('22', 'School fees')),
      node('3', 'Salary of an employee'),
    ],
    valueGetter: itself,
    textGetter: ({ description }) => description ?? '',
    defaultValue: node('12', 'Gift'),
  });
  /**
   * Holds the current picks. The component reads them through selectedItems$ and reports changes
   * through selectedCheckItems, which the template pushes back in here. A BehaviorSubject gives a
   * late subscriber the latest list at once, starting with the empty one.
   */
  protected readonly selected = new BehaviorSubject<readonly KeyDescriptionResponse[]>([]);
  /**
   * Four entries made from their keys, for example "rent" with the description "Income: rent". The
   * template sets isLoading to a constant true for this field.
   */
  protected readonly incomes = new ZuiAutocompleteModel({
    ...label('Further income|دخل إضافي'),
    data: ['none', 'rent', 'shares', 'family'].map((key) => new KeyDescriptionResponse({ key, description: `Income: ${key}` })),
    valueGetter: ({ key }) => key,
  });
}
