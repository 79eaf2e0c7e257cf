import { effect, type Signal, signal, untracked } from '@angular/core';
import { type ZuiChoiceModel } from '../model/choice-model';

/** The choices that a component shows: what the model's data delivered last, nothing before the first. */
export function choicesOf<T>(model: () => ZuiChoiceModel<T>): Signal<readonly T[] | undefined> {
  const choices = signal<readonly T[] | undefined>(undefined);
  effect((onCleanup) => {
    const { data$ } = model();
    const subscription = untracked(() => data$?.subscribe((data) => choices.set(data ?? [])));
    if (!data$) choices.set(undefined);
    onCleanup(() => subscription?.unsubscribe());
  });
  return choices.asReadonly();
}
