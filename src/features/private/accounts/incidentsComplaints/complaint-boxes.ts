import { type ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { type ComplaintsFieldsResponse } from '@domains/settings/models/complaints';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

type Codes = Pick<ComplaintsFieldsResponse, 'areaCode' | 'subAreaCode' | 'serviceCode'>;
type ComplaintBox = RecordBox<'newComplaint' | 'back'>;

/** What the complaint is about, in the bank's codes. */
export const subjectBox = (codes: Codes | null | undefined): ComplaintBox => ({
  title: 'private.accounts.incidents_complaints.customer_complaint',
  step: 'newComplaint',
  rows: [
    ['private.accounts.incidents_complaints.area', codes?.areaCode],
    ['private.accounts.incidents_complaints.subarea', codes?.subAreaCode],
    !!codes?.serviceCode && ['private.accounts.incidents_complaints.service', codes.serviceCode],
  ],
});

/** What the customer checks before confirming, and reads again afterwards. In the order of their ids, a time follows its date. */
export function complaintBoxes(complaints: ComplaintsFacade): ComplaintBox[] {
  const values = complaints.newComplaintDetailsForm ?? {};
  const rows = Object.keys(values)
    .sort()
    .map((id): BoxRow => [{ text: complaints.findFormLabel(id) }, complaints.findFormValue(values[id])]);
  const details: ComplaintBox = { title: 'private.accounts.incidents_complaints.details', step: 'back', rows };
  return [subjectBox(complaints.registrationResponse.value), ...(rows.length ? [details] : [])];
}
