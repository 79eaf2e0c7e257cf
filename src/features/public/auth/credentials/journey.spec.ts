import { createEnvironmentInjector, EnvironmentInjector, type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { MfaValidationInfoResponse } from '@domains/identity/models/mfa-validation';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { FlowManager } from '@framework/flows/flow-manager';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { of } from 'rxjs';
import { IdentityFormModel } from './identity-methods';
import { type Journey, Recovery, Registration } from './journey';

const flow = { step: '' };

beforeEach(() =>
  TestBed.configureTestingModule({
    providers: [
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request: () => of({ json: true }) } },
      { provide: FlowManager, useValue: { getCurrentFlow: () => flow } },
    ],
  }),
);

function onPage(kind: Type<Journey>) {
  const page = createEnvironmentInjector([kind], TestBed.inject(EnvironmentInjector));
  return { page, journey: page.get(kind) };
}

describe('a journey', () => {
  it.each([
    [Registration, null, { skipMfa: true }, 'registrationUserDetails'],
    [Recovery, 'PASSWORD', { skipMfa: true }, 'forgotUserDetails'],
    [Recovery, 'USER', { skipMfa: true, listPhones: [{}] }, 'forgotSummary'],
    [Recovery, 'USER', { listPhones: [{}] }, 'forgotListPhones'],
    [Recovery, 'USER', { listPhones: [] }, 'forgotOtp'],
  ] as const)('%#: leads from the identity check to its step', (kind, selectedRecoverType, answer, step) => {
    Object.assign(TestBed.inject(RegisterFacade), { selectedRecoverType, validationResponse: new MfaValidationInfoResponse(answer) });
    expect(onPage(kind).journey.stepAfterIdentity).toBe(step);
  });

  it.each([
    [Registration, 'registrationOtp', 'Olive135'],
    [Registration, 'login', undefined],
    [Recovery, 'forgotListPhones', 'Olive135'],
    [Recovery, 'loginPage', undefined],
  ])('%#: keeps the password only on the way to the code', (kind, next, kept) => {
    const { page, journey } = onPage(kind);
    journey.choose({ username: 'some.body', password: 'Olive135' }).subscribe();
    flow.step = next;
    page.destroy();
    expect(onPage(kind).journey.callRequest().password).toBe(kept);
  });
});

describe('an identity check', () => {
  it.each([
    ['ATM', [16, 19], { atmCardNumber: '007', password: '1234' }],
    ['CCARD', [16], { creditCardNumber: '007', password: '1234' }],
    ['IVR', [8], { id: '007', password: '1234' }],
    ['AUTOLEASE', [14], { autoLeaseNumber: '007' }],
  ] as const)('by %s takes %j digits, and sends them as typed', (type, lengths, sent) => {
    const form = TestBed.runInInjectionContext(() => new IdentityFormModel(type));
    if (form.pin) form.pin.value = '1234';
    const takes = (length: number) => ((form.number.value = '0'.repeat(length)), form.isComplete);
    expect([7, 8, 9, 13, 14, 15, 16, 19, 20].filter(takes)).toEqual(lengths);
    form.number.value = '007';
    expect(Object.fromEntries(Object.entries(form.request.json()).filter(([, value]) => value !== null))).toEqual({ type, ...sent });
  });
});
