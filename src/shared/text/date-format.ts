import { Pipe, type PipeTransform } from '@angular/core';
import { DATE_FORMAT, type DateValue, formatDate } from '@framework/core/util/dates';

/** The day as 05/03/2024. A text that is no date stays as it is. */
@Pipe({ name: 'dateFormat' })
export class DateFormatPipe implements PipeTransform {
  transform(date: DateValue): string | null {
    return date ? formatDate(date, DATE_FORMAT) || String(date) : null;
  }
}
