import { Pipe, type PipeTransform } from '@angular/core';
import { type Complaint } from '@domains/settings/models/complaints';
import { found } from '@shared/text/found';

/** Those whose number holds the text, in any case of letters. */
@Pipe({ name: 'filterComplaint' })
export class FilterComplaintPipe implements PipeTransform {
  transform(complaints: Complaint[], text: string | null | undefined): Complaint[] {
    return found(complaints, text, ({ complaintNumber }) => ({ words: [complaintNumber] }));
  }
}
