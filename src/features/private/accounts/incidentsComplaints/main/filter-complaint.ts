import { Pipe, type PipeTransform } from '@angular/core';
import { type Complaint } from '@domains/settings/models/complaints';

/** Those whose number holds the text, in any case of letters. */
@Pipe({ name: 'filterComplaint' })
export class FilterComplaintPipe implements PipeTransform {
  transform(complaints: Complaint[], text: string | null | undefined): Complaint[] {
    const sought = text?.toLowerCase();
    return sought ? complaints.filter(({ complaintNumber }) => complaintNumber?.toLowerCase().includes(sought)) : complaints;
  }
}
