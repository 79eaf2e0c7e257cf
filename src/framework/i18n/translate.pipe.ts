/*
 * Narrows the pipe of ngx-translate to known keys; being impure, it runs at each change detection
 * and so picks up a new language under an unchanged key.
 */
import { Pipe, type PipeTransform } from '@angular/core';
import { TranslatePipe as AnyTextPipe } from '@ngx-translate/core';
import { type TextKey, type TextParams } from './text-key';

/** `{{ 'common.confirm' | translate }}`. No key gives no text. */
@Pipe({ name: 'translate', pure: false })
export class TranslatePipe extends AnyTextPipe implements PipeTransform {
  override transform(key: TextKey | null | undefined, params?: TextParams): string {
    return key ? (super.transform(key, params) as string) : '';
  }
}
