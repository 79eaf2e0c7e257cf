import { inject } from '@angular/core';
import { descriptionOf } from '@domains/common/models/description-of';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** A type without a text shows its code. */
export const statementTypeName = (texts: TranslateService, code = ''): string =>
  texts.find(`private.settings.varenta_sms.statement_type_${code}`) ?? code;

/** The type that the held change asks for. */
export function statementBoxes(): readonly RecordBox<'transaction'>[] {
  const users = inject(UserFacade);
  const code = users.changeMonthlyStatementPreferenceResponse.value?.statementDeliveryCode;
  const description = descriptionOf(users.statementTypesResponse.value, code);
  const name = statementTypeName(inject(TranslateService), code);
  return [{ title: 'common.details', step: 'transaction', rows: [['private.settings.varenta_sms.statement_type', [name, description]]] }];
}
