import { renderHook } from '@testing-library/react';
import { Themed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { useMobileDesktopMedia } from './useMobileDesktopMedia';

test.each([
  [640, 'mobile'],
  [641, 'tablet'],
  [1240, 'tablet'],
  [1241, 'desktop'],
])('a window of %i px is %s from the first render on', (width, type) => {
  vi.stubGlobal('matchMedia', (query: string) =>
    Object.assign(new EventTarget(), { matches: width <= Number(/\d+/.exec(query)) }),
  );
  const rendered: string[] = [];
  renderHook(() => rendered.push(useMobileDesktopMedia().type), { wrapper: Themed });
  expect(new Set(rendered)).toEqual(new Set([type]));
});
