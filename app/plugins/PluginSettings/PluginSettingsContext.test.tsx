import { act } from '@testing-library/react';
import { screenPlace } from 'app/_helpers/unsavedWork/places';
import { hasUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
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
  const { setOption, fillInOptions } = result.current;
  act(() => fillInOptions((latest) => ({ ...latest, displayOnMobile: false })));
  expect(result.current.options.displayOnMobile).toBe(false);
  expect(hasUnsavedWork(screenPlace), 'without an entry of the member').toBe(false);
  act(() => setOption({ name: 'displayOnMobile', value: true }));
  expect(hasUnsavedWork(screenPlace)).toBe(true);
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
