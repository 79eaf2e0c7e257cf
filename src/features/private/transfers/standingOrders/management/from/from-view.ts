/*
 * Lists the standing orders of the account chosen in the step before, split into active and
 * inactive ones. An inquiry fetches them by the account's id, and a computed signal turns the
 * answer into titled groups for the template. Choosing an order stores it in the facade and opens
 * its details; choosing the account card goes back to pick another account.
 */
import { Component, computed, inject } from '@angular/core';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { type StandingOrders } from '@domains/transfers/models/standing-orders';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { StepPageComponent } from '@shared/page/step-page';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';

const WORDS = 'private.transfers.standing_orders.management';

/** The orders of the chosen account: those that run, and those that have ended. */
@Component({
  selector: 'ravo-standing-orders-management-from-view',
  imports: [
    DearNoteComponent,
    NotLoadedComponent,
    SelectAccountCardComponent,
    StepPageComponent,
    TextViewerComponent,
    TitleComponent,
    TranslatePipe,
    ZuiNoteComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.standing_orders.management.title">
      <zui-note icon="infoCircle" [description]="'private.transfers.standing_orders.management.management_info_message' | translate" />
      <ravo-select-account-card [account]="account" [showStatus]="false" (actionEvent)="send('back')" />
      @for (group of groups(); track group.title) {
        <section>
          <ravo-title>{{ group.title | translate }}</ravo-title>
          @for (order of group.orders; track order) {
            <ravo-select-account-card [account]="order.fromAccount" [showStatus]="false" (actionEvent)="open(order)">
              <div class="order">
                <ravo-text-viewer
                  [label]="'common.to' | translate"
                  [value]="order.toAccount?.nickName || order.toAccount?.iban || order.toAccount?.number"
                />
                <ravo-text-viewer
                  [label]="'private.transfers.standing_orders.self.amount' | translate"
                  [value]="withDecimals(order.amount)"
                />
              </div>
            </ravo-select-account-card>
          }
        </section>
      } @empty {
        @if (orders.answer()) {
          <ravo-dear-note [note]="none" />
        }
        <ravo-not-loaded [of]="orders" />
      }
    </ravo-step-page>
  `,
  styles: `
    section ravo-select-account-card {
      margin-block-end: var(--zui-space-4);
    }
    .order {
      --text-viewer-distance: 0;
      margin-block-start: var(--zui-space-2);
      display: flex;
      flex-wrap: wrap;
      justify-content: space-between;
      gap: var(--zui-space-2) var(--zui-space-4);
    }
  `,
})
export class StandingOrdersManagementFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #orders = inject(StandingOrdersFacade);

  /**
   * A template sees only members of its class, so the imported function is made one.
   */
  protected readonly withDecimals = withDecimals;
  /**
   * Read once, when the view is created; the step before sets it before sending its event.
   */
  protected readonly account = this.#orders.managementAccountSelected;
  /**
   * With no chosen account the question is undefined, so there is no id to ask with.
   */
  protected readonly orders = new Inquiry({
    question: () => this.account?.id,
    request: (id) => this.#orders.loadManagmentAccounts({ params: { id } }),
  });
  /**
   * Keeps the order active, then inactive, and drops a group with no orders, so no title stands
   * above an empty section. Two active orders and an empty inactive list give one group, titled
   * with `standing_orders_active`. Before the answer both lists are undefined and no group is
   * left. The `as const` keeps the two words as literal types, so they can index the answer and
   * form exact text keys.
   */
  protected readonly groups = computed(() =>
    (['active', 'inactive'] as const)
      .map((status) => ({ title: `${WORDS}.standing_orders_${status}` as const, orders: this.orders.answer()?.[status] }))
      .filter(({ orders }) => orders?.length),
  );
  /**
   * Shown only when an answer has come and both groups are empty. While there is no answer the
   * template leaves this note out, so the customer is not told that there are no orders before
   * that is known.
   */
  protected readonly none: Note = { kind: 'hasInfo', icon: 'exclamationTriangle', lines: [`${WORDS}.no_active_inactive_message`] };

  /**
   * The order is stored before the event goes out, because the details view reads
   * `standingOrderSelected` while it is being created. With the two lines swapped it could show
   * the order opened before, or none.
   */
  protected open(order: StandingOrders): void {
    this.#orders.standingOrderSelected = order;
    this.send('details');
  }

  /**
   * Serves both ways out of this step: the account card sends `back`, and an order sends
   * `details`.
   */
  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
