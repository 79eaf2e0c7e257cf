/*
 * Checks that OwnPaymentsForm ignores the answer for a card that is no longer chosen. Two cards
 * are chosen one after the other, their answers are held back in subjects, and the test lets them
 * arrive in order.
 */
import { TestBed } from '@angular/core/testing';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { Card } from '@domains/cards/models/card';
import { CardDetailWithPaymentTypes } from '@domains/cards/models/credit-cards';
import { TranslateService } from '@framework/i18n/translate-service';
import { of, Subject } from 'rxjs';
import { OwnPaymentsForm } from './own-payments-form';

/**
 * Only the balance is given and allowed, so BALANCE is the one option that can be enabled.
 */
const detail = (holderName: string, value: number) =>
  new CardDetailWithPaymentTypes({ cardDetail: { holderName, balance: { value } }, paymentTypes: { availablePaymentTypes: ['BALANCE'] } });

it('pays the chosen card with its own detail, however late that of the card before arrives', () => {
  const answers = [new Subject<CardDetailWithPaymentTypes>(), new Subject<CardDetailWithPaymentTypes>()];
  // The remembered BALANCE is what gets the option chosen, since the test never sets it.
  const cards = {
    cardOwnPaymentFormValues: { details: 'BALANCE' },
    // The ids 0 and 1 double as positions in answers.
    loadOwnPaymentsCardDetailWithPaymentTypesById: (id: string) => answers[Number(id)],
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: CreditCardsFacade, useValue: cards },
      { provide: TranslateService, useValue: { stream: of } },
    ],
  });
  const form = TestBed.runInInjectionContext(() => new OwnPaymentsForm());
  for (const id of [0, 1]) {
    form.card.value = new Card({ id });
    // Runs the pending effects, so that the first card's question is out before the second card is
    // chosen.
    TestBed.tick();
  }

  // The 900 belongs to card 0 while card 1 is chosen, so no option may be selected yet.
  answers[0].next(detail('FIRST', 900));
  expect(form.details.getValid()).toBe(false);

  answers[1].next(detail('SECOND', 40));
  expect(form.payment()).toMatchObject({ card: { id: 1, holderName: 'SECOND' }, paymentType: 'BALANCE', amount: { value: 40 } });
});
