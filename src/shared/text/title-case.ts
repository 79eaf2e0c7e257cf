import { Pipe, type PipeTransform } from '@angular/core';

/** The first letter of each word is a capital, the rest is small. */
@Pipe({ name: 'titlecase' })
export class TitleCasePipe implements PipeTransform {
  transform<T extends string | null | undefined>(text: T): T {
    return text?.replace(/\p{L}\S*/gu, ([first, ...rest]) => first.toUpperCase() + rest.join('').toLowerCase()) as T;
  }
}
