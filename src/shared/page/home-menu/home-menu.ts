import { booleanAttribute, Component, computed, effect, inject, input, output } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type MenuItem } from '@domains/identity/models/menu-item';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { translate } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { HeaderOptionsComponent } from '../header-options';
import { MenuItemComponent } from '../menu-item';

/** The page on which a part of the private area begins: what the customer may do there. */
@Component({
  selector: 'ravo-home-menu',
  imports: [HeaderOptionsComponent, MenuItemComponent, TranslatePipe],
  template: `
    <ravo-header-options (back)="goBack()" />
    <div class="margin-top-views">
      <div class="rows">
        @for (item of menuData(); track item.id) {
          <ravo-menu-item [text]="item.text | translate" [icon]="item.icon" (click)="navigate(item.id)" />
        }
      </div>
      <ng-content />
    </div>
  `,
  styles: '.rows:empty { display: none }',
  // The title is a key, which would show up as a hint.
  host: { '[attr.title]': 'null' },
})
export class HomeMenuComponent {
  readonly title = input.required<TextKey>();
  readonly items = input<readonly MenuItem[]>([]);
  /** Shows every entry, whatever the customer's roles. */
  readonly unfiltered = input(false, { transform: booleanAttribute });
  /** Comes before the customer leaves. */
  readonly back = output();

  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFacade);
  protected readonly menuData = computed(() => (this.unfiltered() ? this.items() : this.#users.filterMenuItems(this.items())));

  constructor() {
    const header = inject(ZuiHeaderService);
    const title = translate(this.title);
    effect(() => header.setTitle(title()));
  }

  navigate(flowName: string): void {
    this.#activeFlow.sendEvent({ name: flowName });
  }

  protected goBack(): void {
    this.back.emit();
    this.navigate('back');
  }
}
