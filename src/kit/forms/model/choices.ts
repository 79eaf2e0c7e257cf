import { computed, effect, linkedSignal, type Signal, untracked } from '@angular/core';
import { type ZuiChoiceModel } from './choice-model';

export type ZuiChoices<T> = Signal<readonly T[]> & {
  /** False until the model's present `data` has brought a list. An empty one counts, null and undefined don't. */
  readonly arrived: Signal<boolean>;
};

/** What the field on show has to choose from, as long as its component lives. Fetched once, though several may ask. */
export function choicesOf<T>(model: () => ZuiChoiceModel<T>): ZuiChoices<T> {
  const last = linkedSignal<ZuiChoiceModel<T>, { readonly from?: unknown; readonly list?: readonly T[] | null }>({
    source: model,
    computation: () => ({}),
  });
  effect((onCleanup) => {
    const { data$ } = model();
    // Other choices replace the former once they are there.
    const subscription = untracked(() => data$?.subscribe((list) => last.set({ from: data$, list })));
    if (!data$) last.set({});
    onCleanup(() => subscription?.unsubscribe());
  });
  const arrived = computed(() => !!last().list && last().from === model().data$);
  return Object.assign(
    computed(() => last().list ?? []),
    { arrived },
  );
}

/**
 * Keeps a field from sending what it doesn't show. A value that it can't show counts as empty: it waits while the list is
 * incomplete, and goes when the complete list lacks it.
 */
export function holdOnlyShown(model: () => ZuiChoiceModel, isListComplete: () => boolean, canShow: (value: unknown) => boolean): void {
  effect(() => {
    const field = model();
    const waits = field.waitingValue !== undefined;
    if (!waits && field.getIsEmpty()) return;
    if (canShow(waits ? field.waitingValue : field.value)) {
      if (waits) untracked(() => field.restoreValue());
    } else if (isListComplete()) untracked(() => (field.value = null));
    else if (!waits) untracked(() => field.suspendValue());
  });
}
