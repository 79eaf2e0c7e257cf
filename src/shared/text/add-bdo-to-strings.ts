import { Injectable, Pipe, type PipeTransform } from '@angular/core';
import { escape, escapeRegExp } from 'es-toolkit/string';
import { unbroken } from './left-to-right';

/**
 * The text as markup in which these parts, such as phone numbers, keep their order on Arabic pages too. They are the bank's values
 * and have no markup of their own.
 */
@Pipe({ name: 'addBdoTostrings' })
@Injectable({ providedIn: 'root' })
export class AddBdoTostringsPipe implements PipeTransform {
  transform<T extends string | null | undefined>(text: T, ...parts: readonly (string | null | undefined)[]): string | T {
    const sought = parts.filter((part) => !!part).map((part) => escapeRegExp(part as string));
    return text && sought.length
      ? text.replace(new RegExp(sought.join('|'), 'gi'), (found) => `<bdo dir="ltr">${escape(unbroken(found))}</bdo>`)
      : text;
  }
}
