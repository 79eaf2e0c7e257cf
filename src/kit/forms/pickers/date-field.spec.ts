/*
 * Types into a rendered date field through DOM events and compares three things at once: the text
 * in the input, the day in the model and the error on show. Each test builds its own field with
 * the same limits and the same first value, so a result of undefined means that the former day was
 * really cleared.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { TranslationLayer } from '@framework/i18n/translation-layer';
import { ZuiDateParts } from '../dates/date';
import { ZuiDatepickerModel } from '../dates/date-models';
import { ZuiDateService } from '../dates/date.service';
import { ZuiValidators } from '../model/validators';
import { ZuiDatepickerFieldComponent } from './date-field';

/** A required field that takes the days of March 2024 but the 13th, and holds the 5th. */
function show() {
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideObrTranslate()] });
  TestBed.inject(TranslationLayer).setDefaultLang('en');
  // Months count from 0 here, so 2 is March.
  const march = (day: number) => TestBed.inject(ZuiDateService).createGregorianDate(new ZuiDateParts(2024, 2, day));
  const model = new ZuiDatepickerModel({
    minDate: march(1),
    maxDate: march(31),
    allowGregorianDate: ({ day }) => day !== 13,
    validators: [ZuiValidators.required],
  });
  model.value = march(5);
  model.showErrorsInView();
  const fixture = TestBed.createComponent(ZuiDatepickerFieldComponent);
  fixture.componentRef.setInput('model', model);
  fixture.detectChanges();
  const host: HTMLElement = fixture.nativeElement;
  const input = host.querySelector('input')!;
  const fire = (event: Event) => {
    input.dispatchEvent(event);
    fixture.detectChanges();
  };
  const enter = (text: string) => {
    input.value = text;
    fire(new Event('input'));
  };
  // Renders first, because a test may have set the model directly. Without an error element the
  // last entry is undefined.
  const seen = () => {
    fixture.detectChanges();
    return [input.value, model.value?.toJSON(), host.querySelector('zui-form-field-error')?.textContent.trim()];
  };
  return { model, march, fire, enter, seen };
}

describe('a typed date', () => {
  // The last row is a real day in the year 24, refused because it lies more than 200 years away
  // from the present one.
  it.each([
    ['29/02/2024', 'The earliest date is 01/03/2024'],
    ['01/04/2024', 'The latest date is 31/03/2024'],
    ['13/03/2024', 'This date is not available'],
    ['32/03/2024', 'Invalid date'],
    ['05/03/0024', 'Invalid date'],
  ])('%s is refused: %s', (text, reason) => {
    const { enter, seen } = show();
    enter(text);
    // The reason must outlast the reset that a refusal causes; otherwise the emptied field would
    // only say that it is required.
    expect(seen()).toEqual(['', undefined, reason]);
  });

  it('loses its reason when the customer types or picks another', () => {
    const { model, march, enter, seen } = show();
    enter('29/02/2024');
    // Typing again clears the refusal, and since the model is still empty the ordinary error of a
    // required field returns.
    enter('1');
    expect(seen()).toEqual(['1', undefined, 'Required']);
    enter('29/02/2024');
    model.value = march(7);
    expect(seen()).toEqual(['07/03/2024', '2024-03-07', undefined]);
  });

  it('takes no digit beyond its eight', () => {
    const { enter, seen } = show();
    // Nine digits: the edit is dropped and the input gets its former text back, where cutting off
    // the last digit would have made the year 2202.
    enter('05/03/22024');
    expect(seen()).toEqual(['05/03/2024', '2024-03-05', undefined]);
  });

  it('is refused when Enter is pressed halfway, and the form is not submitted', () => {
    const { enter, fire, seen } = show();
    // Seven digits are only a draft, so the model keeps the 5th until Enter is pressed.
    enter('05/03/202');
    // Must be cancelable, or preventDefault would have no effect and defaultPrevented would stay
    // false.
    const key = new KeyboardEvent('keydown', { key: 'Enter', cancelable: true });
    fire(key);
    expect(key.defaultPrevented).toBe(true);
    expect(seen()).toEqual(['', undefined, 'Invalid date']);
  });
});
