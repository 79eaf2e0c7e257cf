import { createDragRef, createDropListRef } from '@angular/cdk/drag-drop';
import { type Injector } from '@angular/core';

/** Lets the customer drag items to another place, by their handle where they have one. Returns what ends it. */
export function sortByDragging(
  injector: Injector,
  list: HTMLElement,
  items: readonly HTMLElement[],
  moved: (from: number, to: number) => void,
): () => void {
  const drags = items.map((item) => {
    const handle = item.querySelector<HTMLElement>('.zui-list__drag-handle');
    return createDragRef(injector, item)
      .withHandles(handle ? [handle] : [])
      .withBoundaryElement(list);
  });
  const dropList = createDropListRef(injector, list).withItems(drags);
  dropList.dropped.subscribe(({ previousIndex, currentIndex }) => {
    if (previousIndex !== currentIndex) moved(previousIndex, currentIndex);
  });
  return () => {
    drags.forEach((drag) => drag.dispose());
    dropList.dispose();
  };
}
