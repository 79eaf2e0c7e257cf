import { TestBed } from '@angular/core/testing';
import { MoiFacade, MoiFacadeState } from '@domains/bills/facades/moi-facade';
import { MOIApplicationConfig, MOIRequestAPI, MOIServiceParameter } from '@domains/bills/models/moi';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { Subject } from 'rxjs';
import { SadadGovernmentPaymentsFormModel } from './main/main-form';
import { sentValue, serviceFields } from './main/service-fields';
import { requestRows } from './request-rows';

/**
 * The label is made from the name, so the expected rows can be told from bare parameter names.
 */
const parameter = (name: string, type: string) => ({ name, type, description: `${name} label` });
const parameters = [
  parameter('BeneficiaryId', 'Number'),
  parameter('Kind', 'Kind_Enum'),
  parameter('Born', 'HijriDate'),
  parameter('Note', 'Text'),
];
const choices = [
  { baseValue: 'A', name: 'First' },
  { baseValue: 'B', name: 'Second' },
];
/**
 * Both services have the same parameters, so switching between them changes nothing but the code.
 * Another biller name makes a configuration that differs from the one before.
 */
const config = (name = 'Licences') =>
  new MOIApplicationConfig({
    billers: [
      {
        code: 'L',
        billerId: '091',
        fullName: name,
        services: ['1', '2'].map((serviceCode) => ({ service: { serviceCode, name: 'Renew', parameters } })),
      },
    ],
    customTypes: [{ key: 'Kind_Enum', customType: { name: 'Kind_Enum', choices } }],
  });

describe('the field of a parameter', () => {
  const LONG = '02345678901234567891';
  const lengths = { minimumLength: 2, maximumLength: 5 };

  // The long number has 20 digits and a leading zero, and has to be sent digit for digit, which a
  // JavaScript number couldn't do. A maximum length of 0 sets no limit. For choices the lengths
  // are ignored, a held value that is no longer offered gives way to the first choice, and nothing
  // held leaves nothing chosen. A type without known choices is still a select, but an empty one.
  it.each<[object, held: string | undefined, kind: string, checks: string[], sent: string | undefined]>([
    [{ type: 'Number', required: true, maximumLength: 0 }, LONG, 'number', ['required', 'onlyNumbers'], LONG],
    [{ type: 'Number', name: 'CardVersionNumber', maximumLength: 5 }, '01', 'number', ['maxlength', 'onlyNumbers'], '01'],
    [{ type: 'Kind_Enum', ...lengths }, 'B', 'select', [], 'B'],
    [{ type: 'Kind_Enum' }, 'gone', 'select', [], 'A'],
    [{ type: 'Kind_Enum' }, undefined, 'select', [], undefined],
    [{ type: 'Other_Enum', required: true }, 'A', 'select', ['required'], undefined],
    [{ type: 'HijriDate' }, '1445-09-05', 'date', [], '1445-09-05'],
    [{ type: 'HijriDate' }, undefined, 'date', [], undefined],
    [{ type: 'Anything', name: 'group', ...lengths }, undefined, 'text', ['maxlength', 'minlength'], undefined],
  ])('%j, which held %s, is a %s with %j and sends %s', (given, value, kind, checks, sent) => {
    const one = new MOIServiceParameter({ name: 'P', ...given });
    // The held value goes under the parameter's final name, as some rows replace the P.
    const [field] = serviceFields([one], config().customTypes!, { params: [{ name: one.name, value }] }, TestBed.inject(ZuiDateService));
    expect([field.type, field.model.validators.map((check) => check.function.name), sentValue(field)]).toEqual([kind, checks, sent]);
  });
});

describe('the rows of a request', () => {
  // A known choice shows its name and an unknown one its code. The date 1445-09-05 turns into
  // 05/09/1445, a missing value gives no row, and an unknown parameter is labelled with its own
  // name. The request says 91 where the configuration says 091, and the labels are expected all
  // the same.
  it.each<[name: string, value: string | undefined, rows: string[][]]>([
    ['Kind', 'B', [['Kind label', 'Second']]],
    ['Kind', 'Z', [['Kind label', 'Z']]],
    ['Born', '1445-09-05', [['Born label', '05/09/1445']]],
    ['Note', undefined, []],
    ['Unknown', 'x', [['Unknown', 'x']]],
  ])('show %s = %s after the beneficiary as %j', (name, value, rows) => {
    const { parameters } = requestRows(config(), { billerId: '91', serviceCode: '1', beneficiaryId: '7', params: [{ name, value }] });
    expect(parameters.map(([label, shown]) => [(label as { text: string }).text, shown])).toEqual([['BeneficiaryId label', '7'], ...rows]);
  });

  it('show the codes of what the configuration lacks', () => {
    const { biller, service } = requestRows(config(), { billerId: '999', serviceCode: '1' });
    expect([biller[1], service[1]]).toEqual(['999', '1']);
  });
});

describe('the government form', () => {
  function open(held: Partial<MoiFacadeState> = {}) {
    const answers: Subject<BillDetail[]>[] = [];
    // push returns the new length, so one less is the index of the subject just added. Each
    // request gets its own subject, in the order of asking.
    const ask = () => answers[answers.push(new Subject()) - 1];
    const moi = Object.assign(new MoiFacadeState(), held, { getPaymentBeneficiaries: ask, getRefundBeneficiaries: ask });
    TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: MoiFacade, useValue: moi }] });
    const form = TestBed.runInInjectionContext(() => new SadadGovernmentPaymentsFormModel());
    form.offer('Payment', config());
    form.offer('Refund', config());
    // Answers the latest request unless a test names an older one.
    const answer = (ids: string[], request = answers.at(-1)) => request?.next(ids.map((subscription) => new BillDetail({ subscription })));
    const beneficiary = () => [form.fieldList()[0].type, sentValue(form.fieldList()[0])];
    return { form, answers, answer, beneficiary };
  }

  // A registered 22 is chosen again, but with just 1 and 3 registered the first one is taken. A
  // payment with nobody registered keeps the service's own field, which stays empty here. For
  // unregistered ones, and for a refund with nobody registered, the 22 is filled in as a number.
  it.each<[mode: 'Payment' | 'Refund', type: 'Registered' | 'Unregistered', registered: string[], expected: unknown[]]>([
    ['Payment', 'Registered', ['1', '22'], ['select', '22']],
    ['Payment', 'Registered', ['1', '3'], ['select', '1']],
    ['Payment', 'Registered', [], ['number', undefined]],
    ['Payment', 'Unregistered', ['1'], ['number', '22']],
    ['Refund', 'Registered', [], ['number', '22']],
  ])('for a %s, %s, with %j and the last beneficiary 22 has %j', (mode, beneficiaryType, registered, expected) => {
    const { form, answer, beneficiary } = open({ beneficiaryType, paymentCalculateFeeRequest: new MOIRequestAPI({ beneficiaryId: '22' }) });
    form.payOrRefundField.value = mode;
    answer(registered);
    expect(beneficiary()).toEqual(expected);
  });

  // The first request belongs to the service shown at the start. Its answer comes after the switch
  // to service 2 and must change neither the field nor the choice between registered and
  // unregistered.
  it('takes only the beneficiaries of the service on show', () => {
    const { form, answers, answer, beneficiary } = open();
    form.choice().serviceField.value = '2';
    answer(['1'], answers[0]);
    expect([beneficiary(), form.showRegUnreg()]).toEqual([['number', undefined], false]);
  });

  // The first new configuration is taken over and keeps the held service and note. After typing,
  // the next one is ignored: the biller is still called Renamed and the typed note stays. Index 3
  // is Note, the last of the four parameters.
  it('follows a later configuration only until the customer has changed something', () => {
    const paymentCalculateFeeRequest = new MOIRequestAPI({
      billerCode: '091',
      serviceCode: '2',
      params: [{ name: 'Note', value: 'held' }],
    });
    const { form } = open({ payOrRefund: 'Payment', paymentCalculateFeeRequest });
    const shown = () => [form.choice().biller?.fullName, form.choice().service?.serviceCode, sentValue(form.fieldList()[3])];
    form.offer('Payment', config('Renamed'));
    expect(shown()).toEqual(['Renamed', '2', 'held']);
    form.generated.get('Note')!.value = 'typed';
    form.offer('Payment', config('Renamed again'));
    expect(shown()).toEqual(['Renamed', '2', 'typed']);
  });
});
