/*
 * Tests the facades for reference data and banners against mocked API calls. The tests queue
 * answers on one shared object of mocks, call a facade, and then read its holders or the streams
 * it offers. Answers made with of() arrive at once, so many checks follow the call directly; where
 * work finishes later, settled() has to be awaited first.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CommonAuthApi } from '@domains/identity/api/common-auth';
import { OnlineAccountOpeningPublicApi } from '@domains/identity/api/online-account-opening-public';
import { ResourcesApi } from '@domains/identity/api/resources';
import { CityOpening } from '@domains/identity/models/online-account-opening';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { SessionEnd } from '@framework/connection/session-end';
import { DEVICE } from '@framework/core/device/device';
import { settled } from '@framework/core/util/settled-testing';
import { EMPTY, firstValueFrom, of, Subject, throwError } from 'rxjs';
import { BannersPublicApi } from '../api/content';
import { RegionsPrivateApi } from '../api/places';
import { DefaultPurposesPrivateApi, PurposesPrivateApi } from '../api/purposes';
import { BannerBasicRest } from '../models/banners';
import { type CodeTree, CodeTreeNode } from '../models/code-tree';
import { PurposesRespone } from '../models/purpose';
import { Region } from '../models/region';
import { RegisterUserResponse } from '../models/register-user-response';
import { BannersFacade } from './banners-facade';
import { CommonFacade } from './common-facade';

/**
 * This one object takes the place of all seven API classes listed in beforeEach, so a method name
 * shared by two of them would share its mock as well.
 */
const calls = {
  getPurposesPrivate: vi.fn(),
  getDefaultPurposesPrivateByBeneficiaryId: vi.fn(),
  getRegionsPrivate: vi.fn(),
  getCitiesByRegionID: vi.fn(),
  postGenerateIVR: vi.fn(),
  postInquireIVR: vi.fn(),
  getBannersPublic: vi.fn(),
  getBannerByBannerId: vi.fn(),
};
/**
 * Takes the place of Angular's ErrorHandler, so that a test can see whether a failed load was
 * reported.
 */
const errors = { handleError: vi.fn() };

beforeEach(() => {
  // The mocks live outside the tests, so recorded calls and unused mockReturnValueOnce answers
  // would otherwise leak into the next test. After this, a method without a prepared answer
  // returns undefined.
  vi.resetAllMocks();
  const apis = [
    ...[PurposesPrivateApi, DefaultPurposesPrivateApi, RegionsPrivateApi, OnlineAccountOpeningPublicApi],
    ...[CommonAuthApi, BannersPublicApi, ResourcesApi],
  ];
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: {} },
      { provide: ErrorHandler, useValue: errors },
      { provide: DEVICE, useValue: { getInfo: () => of({ uuid: 'phone-1', name: 'Phone' }) } },
      apis.map((provide) => ({ provide, useValue: calls })),
    ],
  });
});

describe('CommonFacade', () => {
  const lists = () => TestBed.inject(CommonFacade);

  it('makes a tree of the purposes', () => {
    const purposes = [{ code: '7', description: 'Rent' }, { description: 'without a code' }];
    calls.getPurposesPrivate.mockReturnValue(
      of([new PurposesRespone({ category: 'Home', purposes }), new PurposesRespone({ category: '7' })]),
    );
    let tree!: CodeTree;
    // The subscription comes before the load, and the mocked answer is synchronous, so tree is set
    // by the time it is read.
    lists().purposesHierarchicaly.subscribe((made) => (tree = made));
    lists().loadPurposes({});
    // Home gets one child from its two purposes, because the purpose without a code is left out.
    expect(tree.childrens.map(({ code, parent, childrens }) => [code, parent, childrens.length])).toEqual([
      ['Home', undefined, 1],
      ['7', undefined, 0],
    ]);
    // The code '7' is both the purpose Rent and a category. findByCode goes into Home before it
    // reaches the later category, so it gives Rent.
    const rent = tree.findByCode('7')!;
    // findChild compares codes among the direct children, not identity: asked for Rent, it gives
    // the category '7'. The removeChild below therefore takes away that category, and Home stays.
    expect([rent.description, rent.parent?.code, tree.findChild(rent)?.description]).toEqual(['Rent', 'Home', '7']);
    // Codes must match exactly, so '07' doesn't find '7'. The search also includes the node it
    // starts from.
    expect([tree.findByCode('07'), new CodeTreeNode({ code: 'a' }).findByCode('a')?.code]).toEqual([undefined, 'a']);
    tree.removeChild(rent);
    expect(tree.childrens.map(({ code }) => code)).toEqual(['Home']);
  });

  it.each([404, 500])('a usual purpose answered with %s', async (status) => {
    const failure = { status, json: [] };
    calls.getDefaultPurposesPrivateByBeneficiaryId.mockReturnValue(throwError(() => failure));
    const purpose = firstValueFrom(lists().loadDefaultPurposesPrivateByBeneficiaryId({ params: { beneficiaryId: '7' } }));
    // A 500 reaches the caller unchanged, while a 404 means that there is no usual purpose. In
    // that case the stream must still emit, or firstValueFrom would reject.
    if (status === 500) return expect(purpose).rejects.toBe(failure);
    await purpose;
    expect(lists().mapPurpose(lists().defaultPurposeResponse.value)).toBeUndefined();
  });

  it('asks once for a region, again after a failure or a logout, and keeps the cities of the region asked for last', () => {
    const [a, b] = [new Subject<CityOpening[]>(), new Subject<CityOpening[]>()];
    calls.getCitiesByRegionID
      .mockReturnValueOnce(throwError(() => 'down'))
      .mockReturnValueOnce(EMPTY)
      .mockReturnValueOnce(a)
      .mockReturnValueOnce(b);
    // The first request for region 1 fails and the second ends without an answer, as at a logout,
    // so both are repeated. The third stays open, the fourth call joins it, and region 2 needs its
    // own: four requests for five calls.
    for (const region of ['1', '1', '1', '1', '2']) lists().loadCitiesByRegions(region);
    expect(calls.getCitiesByRegionID).toHaveBeenCalledTimes(4);
    b.next([new CityOpening({ cityCode: '5', descEn: 'Jeddah' })]);
    // Region 1 answers after region 2 was asked for. If its empty list were kept, '005' would no
    // longer find Jeddah, whose code is '5'.
    a.next([]);
    expect([lists().setCitiesByRegion('005'), lists().setCitiesByRegion('6')]).toEqual(['Jeddah', ' ']);
  });

  it('finds regions by their code without zeros', () => {
    calls.getRegionsPrivate.mockReturnValue(of([new Region({ regionIndex: '5', name: 'Makkah' })]));
    // Before the regions are loaded, an unknown code gives a single space rather than undefined.
    expect(lists().setRegion('05')).toBe(' ');
    lists().loadRegionsPrivate();
    expect(lists().setRegion('05')).toBe('Makkah');
  });

  it('confirms the phone with the call that the bank made, and forgets it at a logout', async () => {
    const confirmed = vi.fn();
    const times: unknown[] = [];
    lists().ivrIsconfirmed$.subscribe(confirmed);
    lists().ivrData$.subscribe(({ callMeFreezeTime }) => times.push(callMeFreezeTime));
    // Both answers say CONFIRMED, yet the subscriber must be told just once.
    calls.postGenerateIVR.mockReturnValue(of(new RegisterUserResponse({ ivrUniqueId: 'call-1', ivrTimer: 30, ivrStatus: 'CONFIRMED' })));
    calls.postInquireIVR.mockReturnValue(of(new RegisterUserResponse({ ivrStatus: 'CONFIRMED' })));

    lists().generateIvrUuid();
    lists().confirmIvrUuid();
    // The inquiry has to wait for the generated call, because its body needs the uniqueId 'call-1'
    // from that answer.
    expect(calls.postInquireIVR).not.toHaveBeenCalled();
    await settled();
    const { body } = calls.postInquireIVR.mock.calls[0][0];
    expect(body).toMatchObject({ flow: 3, uniqueId: 'call-1', uuid: 'phone-1', nameDevice: 'Phone' });
    await settled();
    // Of the four values seen so far, only the second has a freeze time: the 30 from ivrTimer.
    expect([times, confirmed.mock.calls.length]).toEqual([[undefined, 30, undefined, undefined], 1]);

    lists().generateIvrUuid();
    // The session ends right after the second request, and settled() then gives a late answer the
    // chance to show up.
    TestBed.inject(SessionEnd).next();
    await settled();
    expect(lists().generateIvrResponse.value).toBeUndefined();
  });
});

describe('BannersFacade', () => {
  it('brings the banner with its picture, or none', async () => {
    const banners = TestBed.inject(BannersFacade);
    calls.getBannersPublic.mockReturnValueOnce(of(new BannerBasicRest({ id: '17', name: 'Send' })));
    calls.getBannerByBannerId.mockReturnValueOnce(of(new Blob(['x'])));
    banners.loadBanners();
    expect(calls.getBannersPublic.mock.calls[0][0].body).toMatchObject({ bannerLocation: 'NEW_SNDAY_APP', bannerPosition: 'BANNER' });
    // The id from the first answer, '17', is what the picture is asked for with.
    expect(calls.getBannerByBannerId).toHaveBeenCalledWith({ params: { bannerId: '17' } });
    expect([banners.bannersResponse.value?.name, banners.bannersResponse.value?.image?.size]).toEqual(['Send', 1]);

    calls.getBannersPublic.mockReturnValueOnce(throwError(() => 'down'));
    banners.loadBanners();
    // A failed load leaves the earlier banner in place, whereas the empty banner answered next
    // replaces it with null.
    expect(banners.bannersResponse.value?.name).toBe('Send');
    calls.getBannersPublic.mockReturnValueOnce(of(new BannerBasicRest()));
    banners.loadBanners();
    expect(banners.bannersResponse.value).toBeNull();
    // Waiting first lets an error that is raised late reach the handler before the check.
    await settled();
    expect(errors.handleError).not.toHaveBeenCalled();
  });
});
