import { inject } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { map, type Observable } from 'rxjs';

/** A text of a sample in both languages, "Cancel|إلغاء", as models take it. */
export function sayText(text: string): Observable<string> {
  const [english, arabic] = text.split('|');
  return inject(CodeLanguageService).change$.pipe(map(({ code }) => (code === 'ar' && arabic) || english));
}
