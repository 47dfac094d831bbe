import { type RenderHookOptions, render, renderHook } from '@testing-library/react';
import { RootContextProvider } from 'app/_helpers/auth/RootContext';
import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { history } from 'app/_helpers/history';
import { getWirecall } from 'app/_helpers/wirecall';
import { TranslationContextProvider } from 'app/_translate/TranslationContext';
import { KitTheme } from 'app/Root/KitTheme';
import { SharedProviders } from 'app/Root/SharedProviders';
import { getClient } from 'app/vantor/client/client';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { setMainDomain } from 'lib/session/mainDomain';
import { acceptSettings } from 'lib/settings/acceptSettings';
import { StaticSettingsProvider } from 'lib/settings/StaticSettingsProvider';
import { fetchSettings } from 'lib/settings/settingsDocument';
import { ThemeProvider } from 'lib/styling';
import { createPlatform } from 'platform/server';
import { Fragment, type ReactNode } from 'react';
import { onTestFinished } from 'vitest';

interface SessionOptions {
  /** The URL to start at. */
  path?: string;
  /** Overrides the organisation's app settings. A function gets the platform's URL. */
  settings?: Record<string, unknown> | ((url: string) => Record<string, unknown>);
}

/** `wrapper` adds a screen's own providers, inside the shared ones. */
type WrapperOption = Pick<RenderHookOptions<unknown>, 'wrapper'>;

/** Starts a platform for this test alone and points the client at it. */
async function startPlatform() {
  const { url, control, close } = await createPlatform({ control: true });
  onTestFinished(close);
  if (!control) throw new Error('The platform was started without test controls');
  await setMainDomain(url);
  return { url, control };
}

/**
 * Signs a demo member in to a fresh platform, with their settings, phrases and user loaded. Use it
 * instead of `renderAs` to hold a request or prepare data before the first render.
 */
export async function signInAs(username: string, options: SessionOptions = {}) {
  const { url, control } = await startPlatform();
  const { settings: overrides = {} } = options;
  control.settings(typeof overrides === 'function' ? overrides(url) : overrides);
  const { auth_info } = await getWirecall(url).post<{ auth_info: SessionKeys }>('/login.json', {
    username,
    password: username,
  });
  await sessionChanged(auth_info);
  const settings = acceptSettings(await fetchSettings());
  if (!settings) throw new Error(`The platform did not accept the session of ${username}`);
  const graphql = await getClient(settings.app);
  onTestFinished(graphql.stop);
  await graphql.client.query({ query: GET_USER });
  await history.replace(options.path ?? '/');

  const providersAround =
    (Inner: WrapperOption['wrapper'] = Fragment) =>
    ({ children }: { children: ReactNode }) => (
      <StaticSettingsProvider settings={settings}>
        <TranslationContextProvider>
          <ThemeProvider theme={settings.theme}>
            <RootContextProvider>
              <KitTheme>
                <SharedProviders graphql={graphql}>
                  <Inner>{children}</Inner>
                </SharedProviders>
              </KitTheme>
            </RootContextProvider>
          </ThemeProvider>
        </TranslationContextProvider>
      </StaticSettingsProvider>
    );

  return {
    control,
    client: graphql.client,
    render: (ui: ReactNode, { wrapper }: WrapperOption = {}) =>
      render(ui, { wrapper: providersAround(wrapper) }),
    renderHook: <Result, Props>(
      hook: (props: Props) => Result,
      { wrapper, initialProps }: RenderHookOptions<Props> = {},
    ) => renderHook(hook, { wrapper: providersAround(wrapper), initialProps }),
  };
}

export type TestSession = Awaited<ReturnType<typeof signInAs>>;

/** Renders inside the app's real providers, as a demo member of a fresh platform. */
export async function renderAs(
  username: string,
  ui: ReactNode,
  options: SessionOptions & WrapperOption = {},
) {
  const { control, client, render } = await signInAs(username, options);
  return { control, client, ...render(ui, options) };
}

/** `renderAs` for a hook. */
export async function renderHookAs<Result, Props>(
  username: string,
  hook: (props: Props) => Result,
  options: SessionOptions & RenderHookOptions<Props> = {},
) {
  const { control, client, renderHook } = await signInAs(username, options);
  return { control, client, ...renderHook(hook, options) };
}
