import { booleanAttribute, Component, input, output } from '@angular/core';
import { type IpsProxyAccountEntry } from '@domains/transfers/api/ips-private-custom';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';
import { AboutPipe } from '@shared/text/about';

/** An account that payers can reach by an alias. Whoever places it listens to its taps. */
@Component({
  selector: 'ravo-ips-account-list-element',
  imports: [AboutPipe, GenericItemComponent, TranslatePipe, ValueComponent, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    @let name = account().accountDetails?.shortName || account().accountDetails?.iban;
    <ravo-generic-item type="card" margin="none">
      <div slot="main-content" zuiPress>
        <zui-text fontSize="m" weight="bold">{{ account().accountDetails?.shortName }}</zui-text>
        <zui-text type="line" fontSize="xs" fontType="primary-regular" color="secondary"
          ><ravo-value [text]="account().accountDetails?.iban"
        /></zui-text>
      </div>
      <zui-icon
        slot="right-content"
        icon="trash"
        zuiPress
        [attr.aria-label]="'common.delete' | translate | about: name"
        (click)="delete($event)"
      />
    </ravo-generic-item>
  `,
  styles: `
    :host {
      display: block;
      cursor: pointer;
    }

    zui-icon {
      color: var(--zui-text-color-tertiary);
      font-size: var(--zui-size-icon);
    }
  `,
})
export class IpsAccountListElementComponent {
  readonly account = input.required<IpsProxyAccountEntry>();
  /** Accepted, though the icon is always there. */
  readonly deleteButton = input(false, { transform: booleanAttribute });

  readonly deleteClicked = output<IpsProxyAccountEntry>();

  protected delete(event: Event): void {
    event.stopPropagation();
    this.deleteClicked.emit(this.account());
  }
}
