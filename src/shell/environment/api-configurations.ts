import { type ApiEndpointConfiguration } from '@framework/core/config/api-configuration';
import { DEPLOYMENT, TEST_BACK_ENDS as test } from '@framework/core/config/deployment';

const own = { id: 'DEV_INTERNAL_API_WITH_PROXY', description: 'DEV INTERNAL (for web)', api: '/sndapi' };

/** The back ends that a tester can choose. A path is reached through the page's own server. */
export const API_CONFIGURATIONS: readonly ApiEndpointConfiguration[] = [
  own,
  { id: 'LOCALHOST_MOCK_SERVER', description: 'FE Mock Localhost (for web)', api: test.localMock },
  { id: 'MOCK_SERVER_ONLINE', description: 'FE Mock Server Online (for all)', api: test.onlineMock },
  { id: 'BE_LOCALHOST_PROXY', description: 'BE Localhost (Local BE deploy for web)', api: '/be-localhost/api' },
  { id: 'DEV_INTERNAL_API', description: 'DEV INTERNAL (for natives)', api: test.development },
  { id: 'QA_INTERNAL_API', description: 'QA INTERNAL (for natives)', api: test.internalTest },
  { id: 'QA_INTERNAL_API_PROXY', description: 'QA INTERNAL (for web)', api: '/proxy-qa/sndapi' },
  { id: 'QA_EXTERNAL_API', description: 'QA EXTERNAL (for natives)', api: test.externalTest },
  { id: 'QA_EXTERNAL_API_PROXY', description: 'QA EXTERNAL (for web)', api: '/proxy-qa-external/sndapi' },
  { id: 'UAT_API', description: 'UAT (for natives)', api: test.acceptance },
  { id: 'PROD_API', description: 'Production (for natives)', api: DEPLOYMENT.api.production },
  { id: 'PROD_API_PROXY', description: 'Production (for web)', api: '/proxy-prod/sndapi' },
  { id: 'CUSTOM_API', description: 'Custom', api: '' },
];
