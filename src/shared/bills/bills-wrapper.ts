import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';
import { ValueComponent } from '@shared/display/value';
import { statusWords } from './status-words';

/** A bill or a beneficiary, with what can be done to it. */
@Component({
  selector: 'ravo-bills-wrapper',
  imports: [BoxComponent, TranslatePipe, ValueComponent, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <ravo-box type="card">
      <div class="text" [class.link]="withLinkableText()" [zuiPress]="activable()" (click)="activable() && editAction.emit(billId())">
        @if (nickname(); as nickname) {
          <zui-text type="line" weight="bold" transform="uppercase">{{ nickname }}</zui-text>
          @if (shownStatus(); as status) {
            &ngsp;<zui-text type="line" fontSize="xs" color="secondary" transform="lowercase">({{ status }})</zui-text>
          }
        }
        @for (line of lines(); track $index) {
          <zui-text fontSize="xs" color="secondary"><ravo-value [text]="line" /></zui-text>
        }
      </div>
      @if (!hideInfo()) {
        <zui-icon
          icon="infoCircle"
          zuiPress
          [attr.aria-label]="('common.details' | translate) + ': ' + fullName()"
          (click)="infoAction.emit(billId())"
        />
      }
      @if (!hideDelete()) {
        <zui-icon
          icon="trash"
          zuiPress
          [attr.aria-label]="('common.delete' | translate) + ': ' + fullName()"
          (click)="deleteAction.emit(billId())"
        />
      }
    </ravo-box>
  `,
  styleUrl: './bills-wrapper.css',
})
export class BillsWrapperComponent<Id = string> {
  readonly nickname = input<string | null>();
  readonly status = input<string | null>();
  readonly name = input<string | null>();
  readonly biller = input<string | null>();
  readonly subscription = input<string | null>();
  /** The text can be pressed. */
  readonly activable = input(false, { transform: booleanAttribute });
  readonly hideInfo = input(true);
  readonly hideDelete = input(false);
  readonly billId = input<Id>();
  readonly withLinkableText = input(true);

  readonly editAction = output<Id | undefined>();
  readonly infoAction = output<Id | undefined>();
  readonly deleteAction = output<Id | undefined>();

  protected readonly shownStatus = statusWords(this.status);
  protected readonly lines = computed(() => [this.subscription(), this.biller(), this.name()].filter(Boolean));
  protected readonly fullName = computed(() => [this.nickname(), ...this.lines()].filter(Boolean).join(' '));
}
