/*
 * Tests the icon registry against a simulated HTTP backend, where a test answers the requests
 * itself. It covers shared downloads, copies, replaced and forgotten icons, and new attempts after
 * a failed load or preload. The backend must be told of an expected request before the registry's
 * subscribers get a drawing.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ZuiIconRegistry } from './icon-registry';
import { provideZuiIcons } from './icon.module';

describe('ZuiIconRegistry', () => {
  let http: HttpTestingController;
  let registry: ZuiIconRegistry;
  const drawing = '<svg><path d="M0 0"/></svg>';

  // Called in each test rather than beforehand, because the providers must be configured before
  // the first `inject` and differ between tests.
  function create(...icons: Parameters<typeof provideZuiIcons>): void {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting(), provideZuiIcons(...icons)] });
    registry = TestBed.inject(ZuiIconRegistry);
    http = TestBed.inject(HttpTestingController);
  }

  // Fails a test that leaves a request unclaimed, such as a second download of the same file.
  afterEach(() => http.verify());

  it('loads a file once for all who ask, and gives each a copy', () => {
    create();
    const shown: SVGElement[] = [];
    registry.getSvgIcon('userID').subscribe((svg) => shown.push(svg));
    registry.getSvgIcon('userID').subscribe((svg) => shown.push(svg));
    // `expectOne` also fails on two matching requests, so it proves that both subscribers share
    // one.
    http.expectOne('assets/obr-icons/i-user-id.svg').flush(drawing);
    registry.getSvgIcon('userID').subscribe((svg) => shown.push(svg));
    // The third subscriber is served from the cache without a request. Three different elements in
    // the set show that no copy is handed out twice.
    expect(new Set(shown).size).toBe(3);
    expect(shown.map((svg) => svg.innerHTML)).toEqual(Array(3).fill(shown[0].innerHTML));
  });

  it("lets the app's icons replace the kit's, and forgets later ones on request", () => {
    create([{ name: 'bell', url: 'assets/icons/i-alert.svg' }]);
    registry.registerIcons([{ name: 'late', url: 'late.svg' }]);
    registry.restoreInitialConfigIcons();
    registry.getSvgIcon('bell').subscribe();
    http.expectOne('assets/icons/i-alert.svg').flush(drawing);

    const failed = vi.fn();
    registry.getSvgIcon('late').subscribe({ error: failed });
    expect(failed).toHaveBeenCalledWith(new Error('Unable to find icon with the name "late"'));
  });

  it('tries again at the next use after a failure', () => {
    create();
    const failed = vi.fn();
    registry.getSvgIcon('check').subscribe({ error: failed });
    // The download succeeds but holds no drawing. Nothing is cached then, which is why the same
    // file is requested again below.
    http.expectOne('assets/obr-icons/i-check.svg').flush('no drawing');
    expect(failed).toHaveBeenCalledWith(new Error('<svg> tag not found'));
    registry.getSvgIcon('check').subscribe();
    http.expectOne('assets/obr-icons/i-check.svg').flush(drawing);
  });

  it('preloads the icons of a list, and those that fail when they are shown', () => {
    // 'nowhere' belongs to no known icon and causes no request; `verify` would report one.
    create(undefined, { preloadIcons: ['check', 'nowhere'] });
    http.expectOne('assets/obr-icons/i-check.svg').flush('', { status: 404, statusText: 'Not found' });
    registry.getSvgIcon('check').subscribe();
    http.expectOne('assets/obr-icons/i-check.svg').flush(drawing);
  });
});
