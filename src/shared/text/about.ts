import { Pipe, type PipeTransform } from '@angular/core';

/** Tells a button from its neighbours for screen readers: "Delete: Savings". What has no name leaves the action alone. */
@Pipe({ name: 'about' })
export class AboutPipe implements PipeTransform {
  transform(action: string | null | undefined, name: string | null | undefined): string {
    return [action, name].filter(Boolean).join(': ');
  }
}
