/*
 * Builds the select model that offers the calendars and hands each choice to the caller's
 * function, for as long as that model is the current one.
 */
import { computed, effect, inject, type Signal, untracked } from '@angular/core';
import { type ZuiCalendarType } from '../dates/calendars';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiSelectModel } from '../model/select-model';

/** The switch between calendars, if there are any to offer. */
export function calendarSwitch(
  types: () => readonly ZuiCalendarType[],
  type: () => ZuiCalendarType,
  choose: (type: ZuiCalendarType) => void,
): Signal<ZuiSelectModel | undefined> {
  // Needs an injection context, as does the effect below, so call this while a component is being
  // constructed.
  const texts = inject(ZuiDateTexts);
  const model = computed(() => {
    const data = texts.calendarOptions(types());
    // The current type is read untracked, or each choice would replace the very model it was made
    // in.
    return data.length ? untracked(() => new ZuiSelectModel({ data, defaultValue: type() })) : undefined;
  });
  effect((onCleanup) => {
    const subscription = model()?.valueChange$.subscribe((chosen: ZuiCalendarType) => choose(chosen));
    // Runs before the effect subscribes to a new model and when its owner is destroyed, so a
    // former model can't choose any more.
    onCleanup(() => subscription?.unsubscribe());
  });
  return model;
}
