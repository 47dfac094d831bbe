import { act, renderHook } from '@testing-library/react';
import { keptNames } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { TranslationContextProvider } from 'app/_translate/TranslationContext';
import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { en } from 'lib/phrases/en';
import type { AppSettings } from 'lib/settings/types';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider } from 'lib/ui';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { useGraphqlClient } from './useGraphqlClient';

vi.mock('app/vantor/client/client', () => ({ getClient: vi.fn() }));

/** One entry for each client that is being built. */
const builds: ((client: GraphqlClient) => void)[] = [];
vi.mocked(getClient).mockImplementation(() => new Promise((resolve) => builds.push(resolve)));

async function finish(build: number) {
  const client = { stop: vi.fn() } as unknown as GraphqlClient;
  await act(async () => builds[build]?.(client));
  return client;
}

const onInterrupted = vi.fn();

/** The dialog stays open while the screens start anew. */
function useClientAndDialog() {
  useUnsavedWork(true, { keep: { name: 'dialog', read: () => 'Tea' } });
  return useGraphqlClient(onInterrupted);
}

test('rebuilds only for a new organisation or back end, and the latest client wins', async () => {
  let app: AppSettings = { app_name: 'Acme', quibp_id: 1 };
  const language = {
    availableLanguages: [],
    languageMap: {},
    ownPhrases: en,
    userLanguageCode: 'default',
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StaticSettingsProvider
      settings={{ ...language, app, theme: defaultTheme, isAuthenticatedVersion: false }}
    >
      <TranslationContextProvider>{children}</TranslationContextProvider>
    </StaticSettingsProvider>
  );
  const { result, rerender } = renderHook(useClientAndDialog, { wrapper });
  const change = (settings: Partial<AppSettings>) => {
    app = { ...app, ...settings };
    rerender();
  };
  expect(result.current).toBeNull();
  const first = await finish(0);
  change({ theme_color_a: '#102030' });
  expect(builds).toHaveLength(1);

  change({ graphql_settings: { useAppSync: true } });
  change({ app_name: 'Other' });
  expect(result.current).toBe(first);
  expect(first.stop).not.toHaveBeenCalled();
  const newest = await finish(2);
  const late = await finish(1);
  expect(result.current).toBe(newest);
  expect(first.stop).toHaveBeenCalledOnce();
  expect(late.stop).toHaveBeenCalledOnce();
  expect(newest.stop).not.toHaveBeenCalled();
  expect(onInterrupted).toHaveBeenCalled();
  // A copy would come back in the next dialog, after this one's save.
  expect(keptNames()).toEqual([]);
});
