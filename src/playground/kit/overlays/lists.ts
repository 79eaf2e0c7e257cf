/*
 * Shows the list component three ways: growing as it is scrolled, striped with drag handles, and
 * as cards. The growing list reads a signal, and each scrollCompleted event makes loadMore replace
 * its array with a longer one. The other two lists are bound to one plain array.
 */
import { DecimalPipe } from '@angular/common';
import { Component, signal } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListItemModule } from '@kit/foundation/list-item/list-item.module';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * Builds consecutive rows whose amount is the id times 12.5: rows(1, 3) gives ids 1, 2, 3 with
 * 12.5, 25 and 37.5. A count of 0 gives an empty array.
 */
const rows = (from: number, count: number) => Array.from({ length: count }, (_, i) => ({ id: from + i, amount: (from + i) * 12.5 }));

/**
 * The class "more" has two jobs: infiniteScrollContainer finds the scrolling box by it, and the
 * styles give it a fixed height with overflow. Without that height the box would grow with its
 * rows and not scroll, so rename the class in all places together. The amount uses ngProjectAs to
 * land in the right-content slot without a wrapping element.
 */
@Component({
  imports: [DecimalPipe, SayPipe, ZuiIconComponent, ZuiListComponent, ZuiListItemModule, ZuiTextComponent],
  template: `
    <h2 class="p-title">Loads more at its end: {{ more().length }}</h2>
    <div class="list-box more" tabindex="0">
      <zui-list [data]="more()" infiniteScrollContainer=".more" (scrollCompleted)="loadMore()">
        <ng-template #zuiListItemTemplate let-row>
          <zui-list-item>
            <zui-list-item-left-icon><zui-icon icon="user" fillBg="var(--zui-brand-color-primary-1)" /></zui-list-item-left-icon>
            <zui-list-item-left-content>
              <zui-text fontType="primary-medium">{{ 'Transfer|تحويل' | say }} {{ row.id }}</zui-text>
              <zui-text fontSize="s" color="secondary">{{ 'Sent on 12 March|أُرسل في 12 مارس' | say }}</zui-text>
            </zui-list-item-left-content>
            <zui-text ngProjectAs="zui-list-item-right-content" type="line" fontType="primary-medium">
              {{ row.amount | number: '1.2-2' }}
            </zui-text>
          </zui-list-item>
        </ng-template>
      </zui-list>
    </div>
    <h2 class="p-title">Striped, sorted by dragging</h2>
    <div class="list-box" tabindex="0">
      <zui-list striped [data]="few" [listDragEnabled]="true">
        <ng-template #zuiListHandleTemplate><zui-icon icon="menu" /></ng-template>
        <ng-template #zuiListItemTemplate let-row let-index="index">
          <div class="list-row">{{ 'Favourite|المفضلة' | say }} {{ row.id }}</div>
        </ng-template>
      </zui-list>
    </div>
    <h2 class="p-title">Two in a row</h2>
    <zui-list [data]="few" [itemsColSizeConfig]="6">
      <ng-template #zuiListItemTemplate let-row>
        <div class="list-box list-row list-card">{{ 'Card|بطاقة' | say }} {{ row.id }}</div>
      </ng-template>
    </zui-list>
  `,
  styles: `
    .list-box {
      padding-inline: var(--zui-space-4);
      border-radius: var(--zui-radius-secondary);
      background: var(--zui-basic-color-primary);
      box-shadow: var(--zui-shadow-card);
    }
    .more {
      block-size: 300px;
      overflow: auto;
    }
    .list-row {
      display: flex;
      align-items: center;
      gap: var(--zui-space-3);
      min-block-size: var(--zui-size-row);
    }
    .list-card {
      margin-block-end: var(--zui-space-4);
    }
  `,
})
export class ListSamples {
  protected readonly more = signal(rows(1, 3));
  /**
   * The striped list and the cards receive this same array instance, not copies.
   */
  protected readonly few = rows(1, 4);

  /** A thousand rows at most. */
  protected loadMore(): void {
    // Ids run from 1 without gaps, so length + 1 is the next free id. From 3 rows the list grows
    // by ten, 13, 23 and on to 93 and 103, then by a hundred, 203, 303. A new array is built
    // because a signal does not notify when it is given the same reference again.
    if (this.more().length < 1000) this.more.update((all) => [...all, ...rows(all.length + 1, all.length < 100 ? 10 : 100)]);
  }
}
