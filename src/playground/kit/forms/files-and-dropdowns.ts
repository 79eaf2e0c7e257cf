/*
 * Shows a file upload and three dropdowns: one searchable, one grouped and one with a thousand
 * entries. The billers are shared by the first two dropdowns, which take their texts in the
 * current language. The searchable one gets its data in the constructor, as its list depends on
 * its own search text; the others receive theirs with their options.
 */
import { Component, inject } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZuiDropdownFieldComponent } from '@kit/forms/dropdown/dropdown-field';
import { ZuiFileUploadFieldComponent } from '@kit/forms/file/file-upload-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiDropdownModel } from '@kit/forms/model/dropdown-model';
import { ZuiFileUploadModel } from '@kit/forms/model/file-upload-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { combineLatest, map } from 'rxjs';
import { FormStates } from './form-states';
import { sayText } from './say-text';

/**
 * The keys en and ar are looked up by language code, so they must match the codes that #code$
 * emits. The kind holds both languages around a bar.
 */
const billers = [
  { id: 1, en: 'Saudi Electricity Company', ar: 'الشركة السعودية للكهرباء', kind: 'Home|المنزل' },
  { id: 2, en: 'Water', ar: 'المياه', kind: 'Home|المنزل' },
  { id: 3, en: 'Traffic violations', ar: 'المخالفات المرورية', kind: 'Government|الحكومة' },
  { id: 4, en: 'Passports', ar: 'الجوازات', kind: 'Government|الحكومة' },
  { id: 5, en: 'Mobile phone', ar: 'الهاتف الجوال', kind: '' },
];

class ChosenForm extends ZuiFormModel {
  /**
   * Narrows any language other than Arabic to 'en', so the code can index a biller directly.
   * Declared first because grouped uses it in its initialiser.
   */
  readonly #code$ = inject(CodeLanguageService).change$.pipe(map(({ code }) => (code === 'ar' ? 'ar' : 'en')));

  readonly picture = new ZuiFileUploadModel({
    label: sayText('Picture of your identity card|صورة بطاقة الهوية'),
    placeholder: sayText('PDF or picture|ملف أو صورة'),
    accept: 'image/*,application/pdf',
    validators: [ZuiValidators.required],
  });
  /**
   * Has no data yet: the stream needs searchBy$ of this very model, which exists only once the
   * model is built.
   */
  readonly biller = new ZuiDropdownModel({
    label: sayText('Biller|المفوتر'),
    emptyText: sayText('Please select|الرجاء الاختيار'),
    searchEmptyText: sayText('Search|بحث'),
    searchable: true,
    // Makes the whole biller the value of the field, not its id.
    valueGetter: (biller: (typeof billers)[number]) => biller,
    validators: [ZuiValidators.required],
  });
  /**
   * Here the value is the id, so the default 3 selects Traffic violations. A language change
   * rebuilds the texts but keeps the ids, and with them the choice.
   */
  readonly grouped = new ZuiDropdownModel({
    label: sayText('In groups|في مجموعات'),
    emptyText: sayText('None|لا شيء'),
    nullable: true,
    data: this.#code$.pipe(map((code) => billers.map((biller) => ({ ...biller, value: biller.id, text: biller[code] })))),
    // Groups by the part before the bar: 'Government|الحكومة' gives Government. The key is thus
    // the same in both languages.
    groupGetter: (biller: (typeof billers)[number]) => biller.kind.split('|')[0],
    defaultValue: 3,
  });
  /**
   * Values run from 0 to 999, and the default 500 selects 'No. 500' in the middle. With the row
   * height of 44 pixels set in the template, that row begins 22000 pixels down, so the list has to
   * open far from its top.
   */
  readonly long = new ZuiDropdownModel({
    label: sayText('A thousand|ألف'),
    emptyText: sayText('None|لا شيء'),
    data: Array.from({ length: 1000 }, (_, i) => ({ value: i, text: `No. ${i}` })),
    defaultValue: 500,
  });

  /**
   * The list is rebuilt when either the language or the search text changes, once both have
   * emitted. The search ignores case and looks anywhere in the text of the current language: in
   * English, 'PA' keeps Saudi Electricity Company and Passports.
   */
  constructor() {
    super();
    // As a screen does: it filters by itself.
    this.biller.setData(
      combineLatest([this.#code$, this.biller.searchBy$]).pipe(
        map(([code, search]) =>
          billers
            .map((biller) => ({ ...biller, text: biller[code] }))
            .filter(({ text }) => text.toLowerCase().includes(search.toLowerCase())),
        ),
      ),
    );
    // Follows setData, so the biller already has its source of choices when the form is
    // initialised.
    this.init();
  }
}

@Component({
  imports: [FormStates, ZuiDropdownFieldComponent, ZuiFileUploadFieldComponent, ZuiFormComponent],
  template: `
    <form-states [form]="form" />
    <zui-form>
      <zui-file-upload-field [model]="form.picture" />
      <zui-dropdown-field [model]="form.biller"><ng-template #noItemsTemplate>Nothing found</ng-template></zui-dropdown-field>
      <zui-dropdown-field collapsibleGroups [model]="form.grouped" />
      <zui-dropdown-field [virtualScrollConfig]="{ itemSizeInPx: 44 }" [model]="form.long" />
    </zui-form>
  `,
})
export class FileAndDropdownSamples {
  protected readonly form = new ChosenForm();
}
