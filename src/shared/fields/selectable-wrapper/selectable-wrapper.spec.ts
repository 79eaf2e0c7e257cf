import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { Amount } from '@domains/common/models/amount';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type SelectableItem } from './selectable-row';
import { SelectableWrapperComponent } from './selectable-wrapper';

const bill = (id: number, value?: number, disabled = false): SelectableItem => ({ id, disabled, amount: new Amount({ value }) });

@Component({
  imports: [SelectableWrapperComponent],
  template: `
    <ravo-selectable-wrapper
      [data]="data()"
      [defaultData]="defaults()"
      [showAmount]="hasAmounts()"
      [amounts]="amounts()"
      [typeRadio]="isSingle()"
      (selectedItems)="heard.push(ids($event))"
    >
      <ng-template #itemTemplate let-item>Bill {{ item.id }} <i class="zui-press">Rename</i></ng-template>
    </ravo-selectable-wrapper>
  `,
})
class Screen {
  readonly data = signal<SelectableItem[]>([]);
  readonly defaults = signal<SelectableItem[]>([]);
  readonly hasAmounts = signal(false);
  readonly amounts = signal<Amount[] | null>(null);
  readonly isSingle = signal(false);
  readonly heard: string[] = [];
  readonly ids = (items: SelectableItem[]) => items.map(({ id }) => id).join();
}

describe('ravo-selectable-wrapper', () => {
  beforeEach(() =>
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), provideRouter([]), provideObrTranslate()],
    }),
  );

  async function show(set: (screen: Screen) => void) {
    const fixture = TestBed.createComponent(Screen);
    const screen = fixture.componentInstance;
    set(screen);
    await fixture.whenStable();
    const page = document.body.appendChild(fixture.nativeElement as HTMLElement);
    const all = (selector: string) => [...page.querySelectorAll<HTMLInputElement>(selector)];
    const tick = async (i: number) => {
      all('[type=checkbox]')[i].click();
      await fixture.whenStable();
    };
    const type = async (i: number, text: string) => {
      const input = all('[zuiNumberField]')[i];
      input.focus();
      input.value = text;
      input.dispatchEvent(new Event('input'));
      await fixture.whenStable();
    };
    const ticked = () =>
      all('[type=checkbox]')
        .map(({ checked }) => +checked)
        .join('');
    return { fixture, screen, page, all, tick, type, ticked, heard: screen.heard };
  }

  it('reports what is ticked, at the start and after each tick', async () => {
    const { heard, tick, ticked, all, fixture } = await show(({ data, defaults }) => {
      data.set([bill(1), bill(2, 5, true), bill(3)]);
      defaults.set([bill(3), bill(2), bill(9)]);
    });
    await tick(0);
    await tick(1);
    await tick(2);
    expect([heard, ticked()]).toEqual([['2,3', '1,2,3', '1,2'], '110']);
    // The words beside a box do the same, unless they open something.
    all('label.name')[2].click();
    all('label.name .zui-press')[0].click();
    await fixture.whenStable();
    expect([heard.length, ticked()]).toEqual([4, '111']);
  });

  it('has one tick at most where only one may be chosen, and keeps it', async () => {
    const { heard, tick, ticked } = await show(({ data, defaults, isSingle }) => {
      isSingle.set(true);
      data.set([bill(1), bill(2), bill(3)]);
      defaults.set([bill(2)]);
    });
    await tick(2);
    await tick(2);
    expect([heard, ticked()]).toEqual([['2', '3'], '001']);
  });

  it('writes a typed amount into its item and ticks it; one that is taken out can’t be paid any more', async () => {
    const items = [bill(1, 10), bill(2, 20)];
    const { heard, type, ticked, all, screen, fixture } = await show(({ data, hasAmounts }) => {
      hasAmounts.set(true);
      data.set(items);
    });
    expect([heard, ticked(), all('[zuiNumberField]').map(({ value }) => value)]).toEqual([[''], '00', ['10.00', '20.00']]);
    await type(1, '150.5');
    expect([heard.at(-1), ticked(), items[1].value, items[1].amount?.value]).toEqual(['2', '01', '150.5', 150.5]);

    // The screen answers with the new selection while the customer goes on typing.
    screen.defaults.set([items[1]]);
    await fixture.whenStable();
    expect(all('[zuiNumberField]')[1].value).toBe('150.5');
    await type(1, '');
    expect([heard, ticked(), items[1].amount?.value]).toEqual([['', '2', ''], '00', 0]);
  });

  it('offers fixed amounts, and says nothing when the items come later', async () => {
    const amounts = [10, 20].map((value) => new Amount({ value, display: `SAR ${value}` }));
    const { heard, page, screen, fixture } = await show((each) => {
      each.hasAmounts.set(true);
      each.amounts.set(amounts);
      each.defaults.set([bill(1)]);
    });
    const items = [bill(1, 20)];
    items[0].amount = new Amount({ value: 20, display: 'SAR 20' });
    screen.data.set(items);
    await fixture.whenStable();
    const field = page.querySelector<HTMLElement>('[role=combobox]')!;
    expect([heard, field.textContent.trim()]).toEqual([[], '20']);
    field.click();
    await fixture.whenStable();
    document.querySelectorAll<HTMLElement>('[role=option]')[0].click();
    expect([heard, items[0].amount]).toEqual([['1'], amounts[0]]);
  });

  it('forgets a typed amount and its tick once there are fixed ones, but neither a tick alone nor a chosen amount', async () => {
    const items = [bill(1), bill(2), bill(3)];
    const { heard, type, tick, ticked, page, screen, fixture } = await show(({ data, hasAmounts }) => {
      hasAmounts.set(true);
      data.set(items);
    });
    const offer = async (...values: number[]) => {
      screen.amounts.set(values.map((value) => new Amount({ value, display: `SAR ${value}` })));
      await fixture.whenStable();
    };
    await type(0, '13');
    await tick(1);
    await offer();
    expect([heard.at(-1), items[0].amount?.value]).toEqual(['1,2', 13]);
    await offer(10, 20);
    expect([heard.at(-1), ticked(), items[0].amount?.value]).toEqual(['2', '010', 0]);

    page.querySelectorAll<HTMLElement>('[role=combobox]')[0].click();
    await fixture.whenStable();
    document.querySelectorAll<HTMLElement>('[role=option]')[1].click();
    await offer(10, 20, 30);
    expect([ticked(), items[0].amount?.value]).toEqual(['110', 20]);
  });
});
