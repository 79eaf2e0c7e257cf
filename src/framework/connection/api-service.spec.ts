import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { model, number, text } from '@framework/models/model';
import { firstValueFrom } from 'rxjs';
import { API_CONFIG } from './api-config';
import { apiService, file, form, get, many, paged, post, raw, whole } from './api-service';

class Row extends model('ServiceRow', { id: number, name: text }) {}
class OtherRow extends model('OtherServiceRow', { id: number, name: text }) {}

@Injectable({ providedIn: 'root' })
class RowsApi extends apiService({
  getRow: get('/rows/{{id}}', Row, { contentType: null }),
  getRows: get('/rows', many(Row), { retries: 1 }),
  getFile: get('/file', file),
  getLogout: get('/logout', whole),
  postForm: post('/form', form, raw, { contentType: 'application/x-www-form-urlencoded' }),
  search: post('/search/{{kind}}', Row, paged(many(Row)), { override: 'GET', fixedQuery: { all: true } }),
}) {}

describe('a service', () => {
  let api: RowsApi;
  let bank: HttpTestingController;
  const next = (url: string): TestRequest => bank.expectOne((r) => r.urlWithParams === url);

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    api = TestBed.inject(RowsApi);
    bank = TestBed.inject(HttpTestingController);
  });
  afterEach(() => bank.verify());

  it('reads a record, at the address of the moment', async () => {
    TestBed.inject(API_CONFIG).prefix = '/bank';
    const answer = firstValueFrom(api.getRow({ params: { id: 'a b' }, headers: { own: 1 } }));
    const sent = next('/bank/rows/a%20b');
    expect(sent.request.headers.get('own')).toBe('1');
    expect(sent.request.headers.has('Content-Type')).toBe(false);
    sent.flush({ id: 1, name: 'a' });
    expect((await answer).name).toBe('a');
  });

  it('reads a list, asks again after a failure, and fails when there is none', async () => {
    const answer = firstValueFrom(api.getRows());
    next('/rows').flush(null, { status: 500, statusText: '' });
    next('/rows').flush([{ id: 1 }]);
    expect((await answer)[0]).toEqual(new Row({ id: 1 }));

    const failure = expect(firstValueFrom(api.getRows())).rejects.toThrow('no list of ServiceRow');
    next('/rows').flush({});
    next('/rows').flush({});
    await failure;
  });

  it('says in the app’s words that no answer arrived', async () => {
    const json = { messageToTranslate: 'common.no_connection' };
    const failure = expect(firstValueFrom(api.getRow({ params: { id: 1 } }))).rejects.toMatchObject({ status: 0, json });
    bank.expectOne(() => true).error(new ProgressEvent('error'));
    await failure;
  });

  it('says in the app’s words that the answer can’t be read', async () => {
    const json = { messageToTranslate: 'common.error_message_unexpected' };
    const failure = expect(firstValueFrom(api.getRow({ params: { id: 1 } }))).rejects.toMatchObject({ status: 200, json });
    next('/rows/1').error(new SyntaxError("Unexpected token '<'") as unknown as ProgressEvent, { status: 200, statusText: 'OK' });
    await failure;
  });

  it('gives the bytes of a file, and the bank’s reason when there is none', async () => {
    const bytes = new Blob(['%PDF'], { type: 'application/pdf' });
    const answer = firstValueFrom(api.getFile());
    next('/file').flush(bytes);
    expect(await answer).toBe(bytes);

    const failure = expect(firstValueFrom(api.getFile())).rejects.toMatchObject({ status: 404, isError: true, json: { code: 'GONE' } });
    next('/file').flush(new Blob(['{"code":"GONE"}']), { status: 404, statusText: '' });
    await failure;
  });

  it('answers the whole response where nothing else is of use', async () => {
    const answer = firstValueFrom(api.getLogout());
    next('/logout').flush(null, { status: 200, statusText: 'OK', headers: { 'X-Own': 'a' } });
    expect(await answer).toMatchObject({ status: 200, jsonParsed: {}, headers: { 'x-own': 'a' } });
  });

  it('sends form fields as a form', () => {
    api.postForm({ body: { a: 1, b: 'x&y' } }).subscribe();
    expect(next('/form').request.body).toBe('a=1&b=x%26y');
  });

  it('asks for further pages with the link alone', async () => {
    const answer = firstValueFrom(api.search({ params: { kind: 'x' }, body: new Row({ id: 1 }), query: { size: 10 } }));
    const first = next('/search/x?all=true&size=10');
    expect(first.request).toMatchObject({ method: 'POST', body: { id: 1, name: null } });
    expect(first.request.headers.get('X-HTTP-Method-Override')).toBe('GET');
    first.flush([{ id: 1 }], {
      headers: {
        Link: '</search/x?page=1&size=10&names=a,b%2Cc>; rel="next", </search/x?page=5&size=10>; rel="last"',
        'X-Total-Count': '57',
      },
    });
    const page = await answer;
    expect(page).toMatchObject({ total: 57, page: 0, size: 10, items: [new Row({ id: 1 })] });
    expect(Object.keys(page.pagination)).toEqual(['next', 'last', 'goToPage']);

    page.pagination.next?.().subscribe();
    const second = next('/search/x?all=true&page=1&size=10&names=a,b,c');
    expect(second.request).toMatchObject({ method: 'GET', body: null });
    expect(second.request.headers.has('X-HTTP-Method-Override')).toBe(false);
    page.pagination.goToPage?.(3).subscribe();
    expect(next('/search/x?all=true&page=3&size=10&names=a,b,c').request.method).toBe('GET');
  });
});

/** What must not compile. */
export const refused = (api: RowsApi) => [
  // @ts-expect-error The path needs an id.
  () => api.getRow(),
  // @ts-expect-error It has no other parameter.
  () => api.getRow({ params: { id: 1, name: 'a' } }),
  // @ts-expect-error A record of another kind, though its fields fit.
  () => api.search({ params: { kind: 'x' }, body: new OtherRow() }),
  // @ts-expect-error The record has no such field.
  () => api.getRows().subscribe(([row]) => row.title),
  // @ts-expect-error Its id is a number.
  () => new Row({ id: '1' }),
];
