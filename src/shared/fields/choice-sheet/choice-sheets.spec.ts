import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { CodeTreeNode } from '@domains/common/models/code-tree';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { BehaviorSubject, Subject } from 'rxjs';
import { MultiSelectComponent } from '../multi-select/multi-select';
import { SelectHierarchicalComponent } from '../select-hierarchical';
import { SelectComponent } from '../select/select';

interface Job {
  readonly value: string;
  readonly text: string;
  readonly jobs?: readonly Job[];
}
const job = (value: string, ...jobs: Job[]): Job => ({ value, text: value, jobs });
const data = [job('clerk'), job('health', job('nurse'), job('doctor')), job('schools', job('teacher'), job('nurse'))];
const node = (code: string, ...childrens: CodeTreeNode[]) => new CodeTreeNode({ code, description: code, childrens });
const byIdentity = { valueGetter: (choice: CodeTreeNode) => choice, textGetter: ({ description = '' }: CodeTreeNode) => description };
const options = ['none', 'rent', 'shares'].map((key) => new KeyDescriptionResponse({ key, description: key }));

@Component({
  imports: [MultiSelectComponent, SelectComponent, SelectHierarchicalComponent],
  template: `
    <ravo-select [model]="job" /><ravo-select [model]="other" />
    <ravo-select-hierarchical [model]="purpose" />
    <ravo-multi-select [isLoading]="true" [model]="incomes" [selectedItems$]="selected" (selectedCheckItems)="selected.next($event)" />
  `,
})
class Screen {
  readonly job = new ZuiAutocompleteModel<Job>({ label: 'Job', data, defaultValue: 'doctor' });
  readonly other = new ZuiAutocompleteModel<Job>({ label: 'Other', data, defaultValue: 'clerk' });
  readonly purposes = new Subject<CodeTreeNode[]>();
  readonly purpose = new ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode>({
    ...byIdentity,
    label: 'Purpose',
    data: this.purposes,
    defaultValue: node('gift'),
  });
  readonly incomes = new ZuiAutocompleteModel({ label: 'Incomes', data: options, valueGetter: ({ key }) => key, defaultValue: 'rent' });
  readonly selected = new BehaviorSubject<readonly KeyDescriptionResponse[]>([options[1]]);
}

async function show() {
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideObrTranslate()] });
  const fixture = TestBed.createComponent(Screen);
  document.body.append(fixture.nativeElement);
  await fixture.whenStable();
  const texts = (selector: string) => [...document.querySelectorAll(selector)].map(({ textContent }) => textContent.trim());
  const click = async (selector: string, name = '') => {
    [...document.querySelectorAll<HTMLElement>(selector)].find(({ textContent }) => textContent.trim().startsWith(name))!.click();
    await fixture.whenStable();
  };
  return {
    screen: fixture.componentInstance,
    settle: () => fixture.whenStable(),
    fields: () => texts('[role=combobox]'),
    /** The title and the choices of the open sheet, and which is marked. */
    sheet: () => [texts('.title zui-text')[0], ...texts('[role=option]')].join(' '),
    /** What a screen reader calls the open sheet. */
    name: () => document.querySelector('[role=dialog]')!.getAttribute('aria-label'),
    marked: () => texts('[role=option][aria-selected=true]')[0],
    open: (i: number) => {
      document.querySelectorAll<HTMLElement>('[role=combobox]')[i].click();
      return fixture.whenStable();
    },
    choose: (name: string) => click('[role=option]', name),
    pressTitle: () => click('.title'),
    press: (text: string) => click('.header .zui-press', text),
    tick: (i: number) => {
      document.querySelectorAll<HTMLInputElement>('[type=checkbox]')[i].click();
      return fixture.whenStable();
    },
    ticks: () => [...document.querySelectorAll<HTMLInputElement>('[type=checkbox]')].map(({ checked }) => checked),
  };
}
afterEach(() => document.querySelectorAll('.cdk-overlay-container, body > div').forEach((element) => element.remove()));

it('a select opens on the group of its value, and its title leads back; another one on the page has its own', async () => {
  const { screen, fields, sheet, marked, open, choose, pressTitle, settle } = await show();
  expect(fields().slice(0, 2)).toEqual(['doctor', 'clerk']);
  await open(0);
  expect([sheet(), marked()]).toEqual(['health nurse doctor', 'doctor']);
  await pressTitle();
  expect([sheet(), screen.job.value, fields()[0]]).toEqual(['Job clerk health schools', 'doctor', 'doctor']);
  await choose('clerk');
  expect([screen.job.value, fields()[0], sheet()]).toEqual(['clerk', 'clerk', '']);
  // A value in several groups opens the last of them.
  screen.job.value = 'nurse';
  await settle();
  await open(0);
  expect(sheet()).toBe('schools teacher nurse');
  await choose('teacher');
  await open(1);
  expect(sheet()).toBe('Other clerk health schools');
  await pressTitle();
  expect([screen.job.value, screen.other.value, sheet()]).toEqual(['teacher', null, '']);
});

@Component({
  imports: [SelectComponent],
  template: `<ravo-select type="account" [model]="from" /><ravo-select type="account" [model]="to" (linkClicked)="heard.push($event)" />`,
})
class Accounts {
  readonly from = new ZuiAutocompleteModel<Job>({ label: 'From', data, defaultValue: 'clerk' });
  readonly to = new ZuiAutocompleteModel<Job>({ label: 'To', data, defaultValue: 'clerk' });
  readonly heard: unknown[] = [];
}

it('the name of the chosen account opens the sheet, unless the screen listens to it', async () => {
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideObrTranslate()] });
  const fixture = TestBed.createComponent(Accounts);
  document.body.append(fixture.nativeElement);
  await fixture.whenStable();
  const sheets = [];
  for (const name of document.querySelectorAll<HTMLElement>('[role=combobox] [slot=main-content] > zui-text')) {
    name.click();
    await fixture.whenStable();
    sheets.push(document.querySelectorAll('[role=dialog]').length);
    document.querySelectorAll('.cdk-overlay-container').forEach((element) => element.remove());
  }
  expect(sheets).toEqual([1, 0]);
  expect(fixture.componentInstance.heard).toEqual([data[0]]);
});

it.each<[name: string, written: (string | null)[], shown: string | null, announced: (string | null)[]]>([
  ['is shown when the list has it', ['pilot'], 'pilot', ['pilot']],
  ['goes when the list lacks it', ['diver'], null, ['diver', null]],
  ['doesn’t come back after the field was emptied', ['pilot', null], null, ['pilot', null]],
])('a value that waits for its list counts as empty, and %s', async (_, written, shown, announced) => {
  const { screen, fields, settle } = await show();
  const { other } = screen;
  const form = new ZuiFormModel();
  form.addControl({ other });
  other.validators = [ZuiValidators.required];
  const [list, heard] = [new Subject<Job[]>(), [] as unknown[]];
  other.valueChange$.subscribe((value) => heard.push(value));
  other.setData(list);
  for (const value of written) {
    other.value = value;
    await settle();
    expect([other.value, form.isValidForm$.value]).toEqual([null, false]);
  }
  list.next([job('pilot')]);
  await settle();
  expect([other.value, fields()[1] || null, form.isValidForm$.value, heard]).toEqual([shown, shown, !!shown, announced]);
});

it('a tree lists a level at a time, and shows a value that it lacks', async () => {
  const { screen, fields, sheet, marked, open, choose, pressTitle, settle } = await show();
  expect(fields()[2]).toBe('gift');
  screen.purposes.next([node('family', node('gift'), node('support')), node('salary')]);
  await settle();
  await open(2);
  expect([sheet(), marked()]).toEqual(['family gift support', 'gift']);
  await pressTitle();
  await choose('family');
  expect([sheet(), screen.purpose.value?.code]).toEqual(['family gift support', 'gift']);
  await pressTitle();
  await choose('salary');
  expect([sheet(), fields()[2], screen.purpose.value?.code]).toEqual(['', 'salary', 'salary']);
  await open(2);
  await pressTitle();
  expect([sheet(), screen.purpose.value]).toEqual(['', null]);
});

it('several are ticked; "none" excludes the others, and Cancel forgets', async () => {
  const { screen, fields, name, open, tick, ticks, press } = await show();
  expect(fields()[3]).toBe('rent');
  await open(3);
  expect(name()).toBe('Incomes');
  await tick(2);
  expect(ticks()).toEqual([false, true, true]);
  await press('common.cancel');
  await open(3);
  expect(ticks()).toEqual([false, true, false]);
  await tick(0);
  expect(ticks()).toEqual([true, false, false]);
  await tick(2);
  await tick(1);
  expect(ticks()).toEqual([false, true, true]);
  await press('common.confirm');
  expect(screen.selected.value.map(({ key }) => key)).toEqual(['rent', 'shares']);
});
