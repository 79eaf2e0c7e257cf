/*
 * Checks how the network service turns events of the document into states, with a connection
 * object on the window and `nativeBridge` present or absent.
 */
import { TestBed } from '@angular/core/testing';
import { defineAt, removeAt } from '@native/engine/window';
import { NetworkInformationService } from './network-information';

describe('NetworkInformationService', () => {
  beforeEach(() => {
    vi.spyOn(console, 'debug').mockReturnValue();
    defineAt(window, 'navigator.connection', { type: 'wifi' });
  });
  afterEach(() => {
    removeAt(window, 'navigator.connection');
    removeAt(window, 'nativeBridge');
  });
  // Subscribes before the events are sent, so the subject's initial false is the first entry.
  const states = (events: string[]) => {
    const seen: unknown[] = [];
    TestBed.inject(NetworkInformationService).isOnlineSubject$.subscribe((state) => seen.push(state));
    for (const event of events) document.dispatchEvent(new Event(event));
    return seen;
  };

  it('follows the phone once that is ready', () => {
    defineAt(window, 'nativeBridge', {});
    // The first "online" changes nothing, as its listener is attached only at "deviceready". The
    // other three events give the three states after the initial false.
    expect(states(['online', 'deviceready', 'offline', 'online'])).toEqual([false, 'wifi', false, 'wifi']);
    expect(TestBed.inject(NetworkInformationService).isSupported()).toBe(true);
  });

  it("takes a browser's own connection for no plug-in", () => {
    expect(states(['deviceready', 'online'])).toEqual([false]);
    expect(TestBed.inject(NetworkInformationService).isSupported()).toBe(false);
  });
});
