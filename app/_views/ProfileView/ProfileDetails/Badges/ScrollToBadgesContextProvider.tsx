import { ScrollToBadgesContext } from 'app/_components/Profile/ScrollToBadgesContext';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { type ReactNode, useMemo, useRef } from 'react';

export function ScrollToBadgesContextProvider({ children }: { children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null);
  const value = useMemo(
    () => ({
      ref,
      scrollToBadges: () => ref.current && scrollIntoView(ref.current, { offset: 16 }),
    }),
    [],
  );
  return <ScrollToBadgesContext value={value}>{children}</ScrollToBadgesContext>;
}
