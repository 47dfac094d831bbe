import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { PluginSettingsContextProvider, usePluginSettings } from './PluginSettingsContext';

test('edits survive a refetch and a late write, but not new saved options', () => {
  let logoSrc = 'old.png';
  const { result, rerender } = renderHook(() => usePluginSettings<'HeaderLeftLogo'>(), {
    wrapper: ({ children }) => (
      <PluginSettingsContextProvider defaultOptions={{ logoSrc }}>
        {children}
      </PluginSettingsContextProvider>
    ),
  });
  const { setOption } = result.current;
  act(() => setOption({ name: 'displayOnMobile', value: true }));
  rerender();
  act(() => setOption({ name: 'logoSrc', value: 'uploaded.png' }));
  expect(result.current.options).toEqual({ logoSrc: 'uploaded.png', displayOnMobile: true });

  logoSrc = 'theirs.png';
  rerender();
  expect(result.current.options).toEqual({ logoSrc });
});
