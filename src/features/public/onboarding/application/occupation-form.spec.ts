/*
 * Runs the occupation form on the injected facades, with the connection, its configuration and the
 * error handler replaced. `start()` sets up canned answers and hands out `open`, which builds a
 * form, and `submit`, which reports the requests sent and how the stream ended. The tests steer
 * the bank by changing `answers` or by adding a name to `failing`.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { type ApiRequest } from '@framework/connection/request';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { defer, of, throwError } from 'rxjs';
import { OccupationDetailsForm } from './occupation-form';

const list = (...keys: string[]) => keys.map((key) => ({ key, description: key }));
const ENGINEER = '10';
const HOUSE_MAID = '072';

/** An applicant whom the bank has retrieved as an employed engineer. */
function start() {
  const answers: Record<string, unknown> = {
    retrieve_session: { adult: true, occupation: ENGINEER, employerBusiness: '1', employerName: 'Firm', dateOfJoining: '2020-01-31' },
    occupations: list(ENGINEER, '11', HOUSE_MAID),
    monthly_incomes_information: list('10', '9', '8'),
    validate_final_input: true,
  };
  // Each name fails one request only, since `delete` removes it as it is looked up.
  const failing = new Set<string>();
  const sent: [name: string, body: unknown][] = [];
  const request = ({ url, body }: ApiRequest) =>
    defer(() => {
      // The last path segment that starts with a lower-case letter, so a code at the end of a
      // path, such as 10, isn't taken for the name.
      const name = url.split('/').findLast((word) => /^[a-z]/.test(word))!;
      sent.push([name, body]);
      return failing.delete(name) ? throwError(() => ({ status: 500 })) : of({ json: answers[name] ?? body ?? [] });
    });
  TestBed.configureTestingModule({
    providers: [
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request } },
      { provide: ErrorHandler, useValue: { handleError: vi.fn() } },
    ],
  });
  TestBed.inject(OnboardingFacade).getOnlineAccountOpeningDetailsRequest().subscribe();
  const open = () => {
    const form = TestBed.runInInjectionContext(() => new OccupationDetailsForm());
    TestBed.tick();
    return form;
  };
  /** The requests that one press sends, and the application that it has checked. */
  const submit = (form: OccupationDetailsForm) => {
    // Lets a changed choice send its requests before the record is emptied, so that `steps` holds
    // those of the press alone.
    TestBed.tick();
    sent.length = 0;
    const heard: string[] = [];
    form.submit().subscribe({ next: () => heard.push('goes on'), error: () => heard.push('stays') });
    return { steps: [...sent.map(([name]) => name), ...heard].join(' '), application: sent.find(([, body]) => body)?.[1] };
  };
  return { answers, failing, open, submit };
}

describe('the occupation of an applicant', () => {
  it.each([
    [ENGINEER, '10'],
    [HOUSE_MAID, '8'],
  ])('%s gives the income range %s', (occupation, primaryIncomeAmount) => {
    const { open, submit } = start();
    const form = open();
    form.occupation.value = occupation;
    // The keys 10, 9 and 8 tell a numeric order from a textual one, in which 9 would be the
    // highest and 10 the lowest.
    expect(submit(form).application).toMatchObject({ primaryIncomeAmount, dateOfJoining: '2020-01-31' });
  });

  it('has no income from the last occupation’s list, and asks for its own again', () => {
    const { failing, open, submit } = start();
    const form = open();
    failing.add('monthly_incomes_information');
    form.occupation.value = '11';
    // This tick uses up the one failure, so the request that `submit` makes for the same list is
    // answered.
    TestBed.tick();
    expect(form.primaryIncomeAmount.value).toBeNull();
    expect(submit(form).steps).toMatch(/^monthly_incomes_information validate_final_input/);
  });

  it('is checked for risk and blacklist until it has passed both, also after leaving the step', () => {
    const { failing, open, submit } = start();
    const form = open();
    expect(submit(form).steps).toBe('validate_final_input goes on');
    form.occupation.value = '11';
    failing.add('validate_final_input').add('blacklist');
    expect(submit(form).steps).toBe('validate_final_input stays');
    // The first press used up the failure of the final check, so this one gets as far as the
    // blacklist, which fails in its turn.
    expect(submit(form).steps).toBe('validate_final_input risk blacklist stays');
    const again = open();
    // The new form takes occupation 11 from the draft, and since its blacklist check hasn't
    // passed, both checks run again.
    expect(submit(again).steps).toBe('validate_final_input risk blacklist goes on');
    expect(submit(again).steps).toBe('validate_final_input goes on');
    // The application has the rating of the occupation that was checked last.
    again.occupation.value = ENGINEER;
    expect(submit(again).steps).toMatch(/risk blacklist goes on$/);
  });

  it('goes, with employer and source of income, when the new status has none of them', () => {
    const { answers, open, submit } = start();
    const form = open();
    form.source.value = '1';
    // Has to precede the new status, which is what loads the list. With only 40 in it, the
    // engineer's code 10 finds no match and the occupation is dropped.
    answers['occupations'] = list('40');
    form.employerBusiness.value = '4';
    expect(submit(form).application).toMatchObject({ occupation: null, source: null, employerName: null, dateOfJoining: null });
  });
});
