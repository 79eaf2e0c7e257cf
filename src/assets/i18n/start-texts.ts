import { common } from './common';
import { complaints } from './complaints';
import { components } from './components';
import { login } from './login';
import { dashboard } from './private/dashboard';
import { auth } from './public/auth';
import { main } from './public/main';
import { urls } from './urls';
import { zuiComponent } from './zui-component';

/** The texts of the first download: all that can show before the account opening or the private area has loaded. */
export const startTexts = {
  public: { auth, main },
  private: { dashboard },
  components,
  common,
  urls,
  'zui-component': zuiComponent,
  login,
  complaints,
};
