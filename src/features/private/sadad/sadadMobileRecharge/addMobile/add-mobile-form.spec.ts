/*
 * Tests the form for adding a mobile number: which numbers it accepts, what it sends, how it
 * cleans a pasted number and that it can need a payment type. filled builds the form on a stub
 * facade from the operator, number and payment types of the case.
 */
import { TestBed } from '@angular/core/testing';
import { type MobileOperator, SadadFacade } from '@domains/bills/facades/sadad-facade';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { SadadMobileRechargeAddMobileFormModel } from './add-mobile-form';

const TYPES = [{ description: 'Voice' }, { description: 'Data' }];

function filled(mobileNumber: string, mobilityType: MobileOperator, paymentTypeList?: object[], paymentType?: string) {
  // The stub comes before the form, which reads the facade in its field initializers. TestBed
  // takes no new providers once its injector exists, so filled can run just once in a test.
  const sadad = {
    mobilityType,
    billerInfoDto: { description: 'Operator', paymentTypeList },
    addMobileToRechargeInfo: { bill: { paymentType } },
  };
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: SadadFacade, useValue: sadad }] });
  const form = TestBed.runInInjectionContext(() => new SadadMobileRechargeAddMobileFormModel());
  form.setValues({ mobileNumber, fullName: 'Huda Nasser', shortName: 'Huda' });
  return form;
}

describe('a new mobile number', () => {
  // SAWA wants 05 or 9665 and then eight digits, so 051234567 is one short. MOBILY isn't held to
  // that start, but 13 digits exceed its limit of 12.
  it.each<[MobileOperator, string, boolean]>([
    ['SAWA', '0512345678', true],
    ['SAWA', '966512345678', true],
    ['SAWA', '0612345678', false],
    ['SAWA', '051234567', false],
    ['SAWA', '051234-5678', false],
    ['MOBILY', '+1 23', true],
    ['MOBILY', '1234567890123', false],
  ])('of %s, %s, is valid: %s', (operator, number, isValid) => {
    expect(filled(number, operator, TYPES).check()).toBe(isValid);
  });

  // A held payment type that isn't on offer gives way to the first, Voice. SAWA sends neither a
  // description nor a type.
  it.each<[MobileOperator, held: string | undefined, sent: (string | undefined)[]]>([
    ['SAWA', 'Data', ['001', undefined, undefined]],
    ['ZAIN', 'Data', ['044', 'Operator', 'Data']],
    ['ZAIN', 'Of another operator', ['044', 'Operator', 'Voice']],
  ])('of %s, after one with the payment type %s, is sent as %j', (operator, held, sent) => {
    const { biller, billerDescription, paymentType } = filled('0512345678', operator, TYPES, held).getBillDetail();
    expect([biller, billerDescription, paymentType]).toEqual(sent);
  });

  // A leading 00 goes together with the signs, but the single 0 of 050 stays.
  it.each([
    ['+966 50 123 4567', '966501234567'],
    ['00966-50-123.4567', '966501234567'],
    ['(050) 123 4567', '0501234567'],
  ])('pasted as "%s" keeps its digits', (pasted, held) => {
    expect(filled('', 'ZAIN').mobileNumber.clean(pasted)).toBe(held);
  });

  it('can’t be added where the operator offers no payment type', () => {
    expect(filled('0512345678', 'ZAIN').check()).toBe(false);
  });
});
