/*
 * Runs the Sendora flows with their pages over a scripted bank, and checks where the customer ends
 * up and what the bank was asked. Each test sets up its own app with the answers it needs, sends
 * events or presses the confirmation, and compares the flow stack, the page's text and the log of
 * requests. After each action the bank answers until nothing more is asked. Answers are looked up
 * only at that moment, so a test can exchange them between two presses.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { SendoraAmendRequest, SendoraBeneficiary, SendoraBeneficiaryRequest } from '@domains/sendora/models/sendora';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { flow } from '@framework/flows/flow';
import { FlowManager } from '@framework/flows/flow-manager';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { type FlowData } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type Confirmation } from '@shared/confirmation/confirmation';
import { HeaderOptionsComponent } from '@shared/page/header-options';
import { SendoraModule } from '@shell/areas/sendora.routes';
import { type FlowName, startFlowByName } from '@shell/navigation/start-flow-by-name';
import { filled, Refusal, ScriptedBank } from './sendora-testing';

@Component({ template: '' })
class Home {}
/**
 * The bottom of the flow stack, on which the tested flows start and to which they return.
 */
class HomeFlow extends flow({ flowName: 'home', moduleName: 'home', steps: ['main'] }) {}

/**
 * Keeps the page that the outlet activated last, so that press can reach its confirmation.
 */
@Component({ imports: [FlowOutlet], template: '<flow-outlet (activate)="page = $event" />' })
class App {
  page: unknown;
}

/** The real flows and pages over an empty home. No code is ever asked for. */
async function app(answers: Readonly<Record<string, unknown>> = {}) {
  const bank = new ScriptedBank(answers);
  const routes = [
    { path: 'home', children: flowRoutes([HomeFlow, { main: Home }]) },
    { path: 'private/transfers/sendora', children: SendoraModule },
  ];
  // Requests through Connection go to the bank; the testing backend keeps those made with
  // HttpClient directly off the network.
  TestBed.configureTestingModule({
    providers: [provideRouter(routes), provideFlows(), provideObrTranslate(), provideHttpClientTesting(), bank.providers],
  });
  // There is no shell with a header.
  TestBed.overrideComponent(HeaderOptionsComponent, { set: { template: '', imports: [] } });
  const fixture = TestBed.createComponent(App);
  const manager = TestBed.inject(FlowManager);
  // Home has to be started first, because where leaves out the lowest entry of the stack.
  await manager.startFlow('home', 'home', {});
  // Names the flows above home, each with its step, as in sendoraTransfer-beneficiaryDelete. With
  // home alone on the stack the joined text is empty, and home is given instead.
  const where = () =>
    manager.flowStack
      .map(({ name, instance }) => `${name}-${instance.step}`)
      .slice(1)
      .join(' ') || 'home';
  // The bank goes first: its requests stay open until answerAll runs, so waiting alone would not
  // bring the answers.
  const settled = async () => {
    await bank.answerAll();
    await fixture.whenStable();
  };
  return {
    bank,
    where,
    sendora: TestBed.inject(SendoraFacade),
    text: () => (fixture.nativeElement as HTMLElement).textContent,
    // Leaves out the reads, so that the calls which change something can be compared in their
    // order.
    changes: () => bank.asked.filter((line) => !line.startsWith('GET')),
    async start(name: FlowName, data: FlowData = {}) {
      await startFlowByName(manager, name, data);
      await settled();
    },
    async send(name: string) {
      await manager.getCurrentFlow()?.processEvent({ name });
      await settled();
    },
    /** Confirms, or takes an exit. */
    async press(exit?: string) {
      // The page is unknown here, so the cast also reaches a field that a view declares as
      // protected.
      const { confirmation } = fixture.componentInstance.page as { confirmation: Confirmation };
      // Not awaited, because leaving may first cancel at the bank, and that request is answered
      // only by settled below.
      if (exit) void confirmation.leave(exit);
      else confirmation.confirm();
      await settled();
    },
  };
}

beforeEach(() => {
  vi.stubGlobal('matchMedia', () => ({ matches: true, addEventListener: vi.fn(), removeEventListener: vi.fn() }));
});
afterEach(() => vi.unstubAllGlobals());

/**
 * The bank's record before and after the confirmation. Both have the id 9, which is why the
 * scripted paths end in /9.
 */
const open = { id: '9', state: 'READY' };
const done = { id: '9', state: 'SUCCESS' };

describe('the transfer, started to delete a beneficiary', () => {
  // The PATCH key with SUCCESS has to stand before the shorter one, which would otherwise take
  // that request too and answer CANCELLED.
  const answers = {
    'POST beneficiaries/delete': open,
    'PATCH beneficiaries/delete/9 SUCCESS': done,
    'PATCH beneficiaries/delete/9': { id: '9', state: 'CANCELLED' },
    'GET beneficiaries/SENDORA': [{ id: 7, name: 'Aya Zaki' }],
  };
  // An answer in more replaces the one of the same key but keeps its place in the order, since a
  // spread does not move an existing key.
  async function deleting(more = {}) {
    const it = await app({ ...answers, ...more });
    // Chosen before the start, as the flow data says only that something is to be deleted, not
    // what.
    TestBed.inject(BeneficiariesFacade).selectedBeneficiaryId = 7;
    await it.start('sendoraTransfer', { isDeleteBeneficiary: true });
    return it;
  }

  it('deletes by the index, and still shows who it was', async () => {
    const { bank, press, where, text } = await deleting();
    await press();
    expect(filled(bank.bodies[0])).toEqual({
      alreadyExecuted: false,
      beneficiaryType: 'SENDORA',
      indexBeneficiaries: [7],
      type: 'DELETE_BENEFICIARY',
    });
    expect(where()).toBe('sendoraTransfer-beneficiaryDeleteSuccess');
    // The name is not in the request that was sent; it comes from the list, in which index 7 is
    // Aya Zaki.
    expect(text()).toContain('Aya Zaki');
  });

  // Both exits cancel at the bank and end the flow, but after back the index 7 is still selected.
  it.each([
    ['back', 7],
    ['cancel', undefined],
  ])('%s cancels and ends it', async (exit, selected) => {
    const { press, where, changes } = await deleting();
    await press(exit);
    // The first change is the POST that created the transaction, so the cancelling is the second.
    expect([changes()[1], where()]).toEqual(['PATCH beneficiaries/delete/9 CANCELLED', 'home']);
    expect(TestBed.inject(BeneficiariesFacade).selectedBeneficiaryId).toBe(selected);
  });

  it.each([
    ['stays when cancelling', 'PATCH beneficiaries/delete/9', 'sendoraTransfer-beneficiaryDelete'],
    ['ends when creating', 'POST beneficiaries/delete', 'home'],
  ])('%s is refused', async (_, refused, place) => {
    const { bank, press, where } = await deleting({ [refused]: new Refusal() });
    // If the creation is refused, the flow has already ended and there is no confirmation to
    // press.
    if (where() !== 'home') await press('cancel');
    expect([where(), bank.told.length]).toEqual([place, 1]);
  });
});

// Both flags are set, and adding wins over deleting.
it('the transfer, started to add a beneficiary, gives way to the form', async () => {
  const { start, where } = await app();
  await start('sendoraTransfer', { isAddBeneficiary: true, isDeleteBeneficiary: true });
  // Polled, because the hand-over to the other flow may not be over when start returns.
  await expect.poll(where).toBe('addSendoraBeneficiary-transaction');
});

describe('an edit', () => {
  const stored = new SendoraBeneficiary({ recipientId: '7', firstName: 'Aya' });

  /** On the confirmation, with another name than the stored one. */
  async function editing() {
    const created = { ...open, sendoraBeneficiary: { recipientId: '7' } };
    // The keys without a path take what the longer ones leave, such as the PATCH with CANCELLED,
    // so they stand after them.
    const it = await app({
      'GET beneficiaries/9': created,
      'PATCH beneficiaries/9 SUCCESS': { ...created, ...done },
      PATCH: created,
      GET: [],
      POST: {},
    });
    it.sendora.selectedBeneficiary = stored;
    await it.start('sendoraBeneficiaryManagement');
    it.sendora.beginBeneficiaryEdit();
    await it.send('addSendoraBeneficiary');
    // The form is not filled in. The helper puts the new name and the created transaction straight
    // into the facade, and then sends the event that leads to the confirmation.
    it.sendora.selectedBeneficiary = new SendoraBeneficiary({ recipientId: '7', firstName: 'Noor' });
    it.sendora.currentTransaction = new SendoraBeneficiaryRequest(created);
    await it.send('confirm');
    return it;
  }

  // The form flow is gone and the details lie on top again, with Aya and not the Noor of the edit.
  it('that is given up leaves the stored beneficiary, and no edit mode', async () => {
    const { press, where, text, sendora } = await editing();
    await press('cancel');
    expect([where(), sendora.beneficiaryEditMode, sendora.selectedBeneficiary]).toEqual([
      'sendoraBeneficiaryManagement-details',
      false,
      stored,
    ]);
    expect(text()).toContain('Aya');
  });

  it('that is confirmed orders the call, and its receipt ends both flows', async () => {
    const { press, send, where, changes } = await editing();
    await press();
    await send('finish');
    // The activation call follows without a further press on the confirmation, and home shows that
    // the management flow has ended along with the form.
    expect([changes(), where()]).toEqual([['PATCH beneficiaries/9 SUCCESS', 'POST beneficiaries/activation_callback'], 'home']);
  });
});

describe('a deletion', () => {
  async function deleting(more = {}) {
    const it = await app({ 'POST beneficiaries': open, 'GET beneficiaries/9': open, 'PATCH beneficiaries/9': done, ...more });
    it.sendora.selectedBeneficiaryV2 = new SendoraBeneficiary({
      recipientId: '7',
      name: 'Aya',
      firstName: 'Aya',
      baseBeneficiaryType: 'OTHER',
    });
    // The transaction is created before the flow starts. Its request is answered here by hand, as
    // it does not go through start or send.
    it.sendora.postSendoraBeneficiaryV2().subscribe();
    await it.bank.answerAll();
    await it.start('deleteSendoraBeneficiary');
    return it;
  }

  it('reads once more before it confirms', async () => {
    const { bank, press, where } = await deleting();
    await press();
    // Neither name nor baseBeneficiaryType is in the body, though both were given to the selected
    // beneficiary.
    expect(filled(bank.bodies[0]['sendoraBeneficiary'] as object)).toEqual({ recipientId: '7', firstName: 'Aya' });
    // The second read is the one made on confirming, and the PATCH comes only after it.
    expect(bank.asked.filter((line) => line.includes('/9'))).toEqual([
      'GET beneficiaries/9',
      'GET beneficiaries/9',
      'PATCH beneficiaries/9 SUCCESS',
    ]);
    expect([filled(bank.bodies[1]), where()]).toEqual([{ state: 'SUCCESS', alreadyExecuted: false }, 'deleteSendoraBeneficiary-receipt']);
  });

  it('confirms nothing if that read fails, and stays if cancelling is refused', async () => {
    const { press, where, changes } = await deleting({ 'GET beneficiaries/9': new Refusal(), 'PATCH beneficiaries/9': new Refusal() });
    await press();
    await press('back');
    // Without the creating POST, the cancelling is the one change left, so no SUCCESS was sent
    // after the failed read.
    expect([changes().slice(1), where()]).toEqual([['PATCH beneficiaries/9 CANCELLED'], 'deleteSendoraBeneficiary-confirm']);
  });
});

describe('an amendment', () => {
  async function amending(answers: Readonly<Record<string, unknown>>) {
    const it = await app(answers);
    // Has to be set before the start, since the flow ends at once without it.
    it.sendora.transfersAmendRequest = new SendoraAmendRequest({ bankReferenceNumber: 'R1', benFirstName: 'Aya' });
    await it.start('sendoraTransferAmend');
    await it.send('confirm');
    return it;
  }

  it('ends at once without its request', async () => {
    const { start, where } = await app();
    await start('sendoraTransferAmend');
    expect(where()).toBe('home');
  });

  it('is created once, also when the bank wants a code, and sends its own names', async () => {
    const created = { ...open, benFirstName: 'The bank’s' };
    const { bank, press, where, changes } = await amending({ POST: created, PATCH: { ...created, state: 'MFA' } });
    const mfa = TestBed.inject(MfaFacade);
    // No code is asked for: the facade itself comes back, with a code marked as pending.
    vi.spyOn(mfa, 'getMfa').mockImplementation(() => Object.assign(mfa, { pending: signal({}) }));
    await press();
    // The bank accepts from now on, and the second press repeats the PATCH without another POST.
    bank.answers = { PATCH: done };
    await press();
    expect(changes()).toEqual(['POST transfers/amend', 'PATCH transfers/amend/9 SUCCESS', 'PATCH transfers/amend/9 SUCCESS']);
    // The third body belongs to the second PATCH, after those of the POST and the first PATCH. It
    // has the customer's Aya, not the name in the bank's answer.
    expect(filled(bank.bodies[2])).toEqual({ bankReferenceNumber: 'R1', benFirstName: 'Aya', state: 'SUCCESS' });
    expect(where()).toBe('sendoraTransferAmend-summary');
  });

  it('whose creation is lost has failed: its outcome is not unknown', async () => {
    // Status 0 is what HttpClient reports when no response arrives.
    const lost = new Refusal(0);
    const { bank, press, sendora, where } = await amending({ POST: lost });
    await press();
    expect(bank.told).toEqual([lost]);
    await press('cancel');
    // Leaving also clears the stored request.
    expect([where(), sendora.transfersAmendRequest]).toEqual(['home', null]);
  });
});
