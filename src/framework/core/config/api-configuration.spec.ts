import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { CodeStorageService } from '@framework/core/device/storage';
import { ApiConfigurationService } from './api-configuration';

const at = (id: string, api = `https://${id}.example`) => ({ id, description: id, api });

describe('the address of the bank', () => {
  const storage = { getItem: vi.fn(), setItem: vi.fn() };
  let service: ApiConfigurationService;
  const prefix = () => TestBed.inject(API_CONFIG).prefix;

  beforeEach(() => {
    vi.resetAllMocks();
    vi.spyOn(console, 'debug').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        { provide: API_CONFIG, useValue: { prefix: '' } },
        { provide: CodeStorageService, useValue: storage },
      ],
    });
    service = TestBed.inject(ApiConfigurationService);
  });

  it.each([
    ['PROD_API', JSON.stringify(at('chosen')), 'PROD_API'],
    ['PROD_API_PROXY', JSON.stringify(at('chosen')), 'chosen'],
    ['PROD_API_PROXY', JSON.stringify(at('chosen', '')), 'PROD_API_PROXY'],
    ['PROD_API_PROXY', 'no json', 'PROD_API_PROXY'],
    ['PROD_API_PROXY', null, 'PROD_API_PROXY'],
    ['PROD_API_PROXY', new Error('broken'), 'PROD_API_PROXY'],
  ])('by default %s, with %s stored, is that of %s', async (id, stored, used) => {
    storage.getItem.mockImplementation(async () => {
      if (stored instanceof Error) throw stored;
      return stored;
    });
    await service.configure({ configurations: [], defaultApiConfiguration: at(id) });
    expect([prefix(), service.configured.value]).toEqual([at(used).api, true]);
    expect(storage.setItem).not.toHaveBeenCalled();
  });

  it('changes to a usable one, and is remembered', async () => {
    await service.useConfiguration(at('new'));
    await service.useConfiguration(at('CUSTOM_API', ''));
    expect(prefix()).toBe('https://new.example');
    expect(storage.setItem.mock.calls).toEqual([['apiConfigurationId', JSON.stringify(at('new'))]]);
  });
});
