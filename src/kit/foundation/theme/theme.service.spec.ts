/*
 * Checks that the service keeps one theme class on the document and refuses themes that are
 * unlisted or not selectable. `create` builds the service from the providers of `forRoot`, and its
 * constructor already sets the default theme.
 */
import { TestBed } from '@angular/core/testing';
import { ZuiThemeModule } from './theme.module';
import { type ZuiTheme, ZuiThemeService } from './theme.service';

describe('ZuiThemeService', () => {
  const theme = (value: string, selectable = true): ZuiTheme => ({ description: value, value, selectable });
  const create = (defaultTheme: string) => {
    const themes = [theme('default'), theme('dark'), theme('old', false)];
    TestBed.configureTestingModule({ providers: ZuiThemeModule.forRoot({ defaultTheme, themes }).providers });
    return TestBed.inject(ZuiThemeService);
  };
  // A live list, so later reads show what the service has changed.
  const classes = document.documentElement.classList;

  it('marks the document with the selected theme alone', () => {
    const service = create('default');
    service.setTheme('dark');
    expect([...classes]).toEqual(['dark']);
    expect(() => service.setTheme('old')).toThrow('Selected theme "old" is not available in project');
    expect([...classes]).toEqual(['dark']);
  });

  // `missing` fails in `getDefaultTheme` and `old` only in `setTheme`; the expected text is the
  // part that both messages share.
  it.each(['missing', 'old'])('does not start with the theme "%s"', (name) =>
    expect(() => create(name)).toThrow(`"${name}" is not available`),
  );
});
