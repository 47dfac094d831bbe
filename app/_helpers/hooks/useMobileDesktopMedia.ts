import { useTheme } from 'lib/styling';
import { useMemo } from 'react';
import { useMedia } from './useMedia';

const screenClass = (type: 'mobile' | 'tablet' | 'desktop') => ({
  type,
  isMobile: type === 'mobile',
  isTablet: type === 'tablet',
  isDesktop: type === 'desktop',
});

const narrow = [screenClass('mobile'), screenClass('tablet')];
const desktop = screenClass('desktop');

/** The window's size class, already correct on the first render. */
export function useMobileDesktopMedia() {
  const { mobile, tablet } = useTheme().mediaBreakpoints;
  const queries = useMemo(() => [mobile, tablet], [mobile, tablet]);
  return useMedia(queries, narrow, desktop);
}
