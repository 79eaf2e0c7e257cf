import { effect, linkedSignal, type Signal, untracked } from '@angular/core';
import { type ZuiChoiceModel } from './choice-model';

/** What the field on show has to choose from, as long as its component lives. Fetched once, though several may ask. */
export function choicesOf<T>(model: () => ZuiChoiceModel<T>): Signal<readonly T[]> {
  const choices = linkedSignal<ZuiChoiceModel<T>, readonly T[]>({ source: model, computation: () => [] });
  effect((onCleanup) => {
    const { data$ } = model();
    // Other choices replace the former once they are there.
    const subscription = untracked(() => data$?.subscribe((data) => choices.set(data ?? [])));
    if (!data$) choices.set([]);
    onCleanup(() => subscription?.unsubscribe());
  });
  return choices.asReadonly();
}
