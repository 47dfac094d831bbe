import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { PluginSettingsContextProvider, usePluginSettings } from './PluginSettingsContext';

test('edits survive a refetch, a late write and what a colleague saved', async () => {
  let saved = { logoSrc: 'old.png', link: '/' };
  const settings = () => usePluginSettings<'HeaderLeftLogo'>();
  const { result, rerender } = await renderHookAs('ada', settings, {
    wrapper: ({ children }) => (
      <PluginSettingsContextProvider defaultOptions={{ ...saved }}>
        {children}
      </PluginSettingsContextProvider>
    ),
  });
  const { setOption } = result.current;
  act(() => setOption({ name: 'displayOnMobile', value: true }));
  rerender();
  act(() => setOption({ name: 'logoSrc', value: 'uploaded.png' }));
  expect(result.current.options).toEqual({
    ...saved,
    logoSrc: 'uploaded.png',
    displayOnMobile: true,
  });

  saved = { logoSrc: 'theirs.png', link: '/news' };
  rerender();
  expect(result.current.options).toEqual({
    logoSrc: 'uploaded.png',
    link: '/news',
    displayOnMobile: true,
  });
});
