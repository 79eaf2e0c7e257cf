/*
 * Builds the fields of the pay bill page from the bill that was looked up: a locked due date and a
 * required choice of payment type.
 */
import { type OptionDTO } from '@domains/bills/models/option-dto';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { byId } from '@shared/bills/bill-fields';
import { worded } from '@shared/fields/field-texts';

export class OneTimeSadadPaymentPayBillForm extends ZuiFormModel {
  readonly dueDate;
  readonly selectPaymentType;

  constructor({ dueDate, paymentType, paymentTypeList = [] }: BillDetail) {
    super();
    this.dueDate = new ZuiTextFieldModel({
      ...worded({ label: 'private.sadad.one_time_sadad_payment.due_date' }),
      defaultValue: formatDate(dueDate, DATE_FORMAT),
      disabled: true,
    });
    // With types A and B and a bill of type B, B is preselected. A type that isn't in the list
    // gives A, the first one, and an empty list gives undefined, which is left to the required
    // validator.
    this.selectPaymentType = new ZuiAutocompleteModel<OptionDTO, string | undefined>({
      ...byId,
      ...worded({ label: 'private.sadad.one_time_sadad_payment.payment_type', emptyText: 'common.please_select' }),
      data: paymentTypeList,
      defaultValue: (paymentTypeList.find(({ id }) => id === paymentType) ?? paymentTypeList[0])?.id,
      validators: [ZuiValidators.required],
    });
    // Comes last because both fields are assigned in this constructor and don't exist yet while
    // super() runs.
    this.init();
  }
}
