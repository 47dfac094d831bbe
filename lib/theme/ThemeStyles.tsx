import createCache from '@emotion/cache';
import { CacheProvider, useTheme } from '@emotion/react';
import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';

/**
 * Keeps each theme's style rules apart, and removes them when the theme is replaced. Otherwise a
 * colour that is dragged in a preview would leave thousands behind.
 */
export function ThemeStyles({ children }: { children: ReactNode }) {
  const theme = useTheme();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new theme gets a new cache
  const cache = useMemo(() => createCache({ key: 'css' }), [theme]);
  const latest = useRef(cache);
  // The components below have inserted their new rules by now.
  useLayoutEffect(() => {
    if (latest.current !== cache) latest.current.sheet.flush();
    latest.current = cache;
  }, [cache]);
  return <CacheProvider value={cache}>{children}</CacheProvider>;
}
