/*
 * Follows one input element through the life of a portal: placed in its target, held back while
 * nothing matches the selector, moved once a match appears, and removed together with the portal.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiPortalComponent } from './portal';

@Component({
  imports: [ZuiPortalComponent],
  template: `
    @if (shown()) {
      <zui-portal [selector]="selector()"><input /></zui-portal>
    }
    <div id="first"></div>
    @if (hasSecond()) {
      <div id="second"></div>
    }
  `,
})
class Screen {
  readonly shown = signal(true);
  readonly selector = signal('#first');
  readonly hasSecond = signal(false);
}

describe('ZuiPortalComponent', () => {
  it('follows its selector, leaves its content alone, and takes it away at the end', async () => {
    const fixture = TestBed.createComponent(Screen);
    const { shown, selector, hasSecond } = fixture.componentInstance;
    document.body.append(fixture.nativeElement);
    await fixture.whenStable();
    // The same node is checked and focused further down, so a portal that made its content anew on
    // a move would fail the test.
    const content = document.querySelector('input')!;
    expect(content.closest('#first')).not.toBeNull();

    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    selector.set('#second');
    await fixture.whenStable();
    // The first miss only sets a timer of zero delay, and the warning comes from that second try,
    // so the test waits past it.
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(document.querySelector<HTMLElement>('zui-portal')!.style.display).toBe('none');
    expect(warn).toHaveBeenCalledExactlyOnceWith('ZuiPortal: the portal cannot find the host');

    hasSecond.set(true);
    await fixture.whenStable();
    expect(content.closest('#second')).not.toBeNull();
    content.focus();
    // The signal already holds true, so nothing changes and the portal must leave the input where
    // it is.
    hasSecond.set(true);
    fixture.detectChanges();
    expect(document.activeElement).toBe(content);

    shown.set(false);
    await fixture.whenStable();
    expect(document.querySelector('input')).toBeNull();
    fixture.nativeElement.remove();
  });
});
