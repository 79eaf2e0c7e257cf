/*
 * Checks the overlay service against the real document: which overlay Escape reaches, how levels
 * stack, what a navigation closes, where the focus goes and which reading direction applies. Two
 * helpers open the overlays; they differ only in `dismiss`, which decides whether the customer may
 * close one. The elements land outside any fixture, so all overlays are closed after each test.
 */
import { LiveAnnouncer } from '@angular/cdk/a11y';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZUI_OVERLAY_TOP, type ZuiOverlayOptions, ZuiOverlayService } from './overlay';

@Component({ template: '<button>Inside</button>' })
class Content {}

describe('ZuiOverlayService', () => {
  let overlays: ZuiOverlayService;

  beforeEach(() => {
    // The wildcard route lets a navigation to any address succeed.
    TestBed.configureTestingModule({ providers: [provideRouter([{ path: '**', component: Content }])] });
    overlays = TestBed.inject(ZuiOverlayService);
  });
  afterEach(() => overlays.closeAll());

  function open(options: ZuiOverlayOptions = {}) {
    const overlay = overlays.create(options);
    overlay.attach(Content);
    return overlay;
  }

  function openDismissible(options: ZuiOverlayOptions = {}) {
    const overlay = open(options);
    overlay.dismiss = () => overlay.close();
    return overlay;
  }

  it('closes the topmost overlay that may be closed, and nothing under a dialog that wants an answer', () => {
    const sheet = openDismissible({ isDialog: true });
    const list = openDismissible();
    // Lies highest but is neither a dialog nor dismissible, so closing passes over it and takes
    // the list.
    const toast = open({ level: 'toast' });

    expect(overlays.closeTopmost()).toBe(true);
    expect([sheet, list, toast].map((overlay) => overlay.isVisible())).toEqual([true, false, true]);

    // A dialog without `dismiss`: it is found as the topmost, nothing closes, and the answer is
    // still true, which keeps the sheet below untouched.
    const question = open({ isDialog: true });
    expect(overlays.closeTopmost()).toBe(true);
    expect([sheet, question].map((overlay) => overlay.isVisible())).toEqual([true, true]);

    question.close();
    // With the question gone the sheet is the topmost again, and the service's listener on the
    // document closes it.
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    expect(sheet.isVisible()).toBe(false);
    expect(overlays.closeTopmost()).toBe(false);
  });

  it('orders by level first, then by opening', () => {
    // The class string is split at its spaces, and the special class found in it lifts the overlay
    // to the level "top".
    const top = open({ panelClass: `some-class ${ZUI_OVERLAY_TOP}` });
    const toast = open({ level: 'toast' });
    const sheet = open();
    // The z-index is the place of the level in the list: 0 for the sheet, 2 for top, 3 for the
    // toast, although the sheet was opened last.
    const order = [sheet, top, toast].map(({ overlayRef }) => Number(overlayRef.hostElement.style.zIndex));
    expect(order).toEqual(order.toSorted((a, b) => a - b));
    expect(new Set(order).size).toBe(3);
  });

  it('closes at the end of a navigation what asked for it', async () => {
    const opened = [open({ closeOnNavigation: true }), open(), open({ closeOnNavigation: true })];
    // Closing hangs on the end of the navigation, so it has to be awaited.
    await TestBed.inject(Router).navigateByUrl('/next');
    expect(opened.map((overlay) => overlay.isVisible())).toEqual([false, true, false]);
  });

  it('leads the focus into a dialog, shields what lies below, and gives the focus back', () => {
    const page = document.body.appendChild(document.createElement('main'));
    const button = page.appendChild(document.createElement('button'));
    button.focus();
    // Creates the announcer's element in the body. Without it the query for aria-live below would
    // find nothing and yield undefined instead of false.
    TestBed.inject(LiveAnnouncer);

    const dialog = open({ isDialog: true });
    const toast = open({ level: 'toast' });
    expect(document.activeElement).toBe(dialog.overlayRef.overlayElement);
    const second = open({ isDialog: true });
    // The second dialog shields the first as well as the page. The toast ranks above both and
    // stays reachable.
    expect([page, dialog.overlayRef.hostElement].every((element) => element.hasAttribute('inert'))).toBe(true);
    expect(toast.overlayRef.hostElement.hasAttribute('inert')).toBe(false);
    expect(document.querySelector('[aria-live]')?.hasAttribute('inert')).toBe(false);

    second.close();
    // The shield is lifted before the focus returns, as an inert element cannot take it. Each
    // dialog gives it back to what had it at its own opening: the second to the first, the first
    // to the button.
    expect(document.activeElement).toBe(dialog.overlayRef.overlayElement);
    dialog.close();
    expect(document.activeElement).toBe(button);
    expect(page.hasAttribute('inert')).toBe(false);
    page.remove();
  });

  it('takes the reading direction at the moment of opening', () => {
    const language = TestBed.inject(CodeLanguageService);
    const before = open();
    language.currentLanguageCode = 'ar';
    // The first overlay keeps the direction it was created with; only the one opened after the
    // change turns.
    expect([before, open()].map(({ overlayRef }) => overlayRef.getDirection())).toEqual(['ltr', 'rtl']);
  });
});
