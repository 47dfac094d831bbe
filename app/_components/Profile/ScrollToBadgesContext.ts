import { createContext, type Ref, useContext } from 'react';

interface ScrollToBadges {
  /** Goes on the list that shows a member's badges. */
  ref: Ref<HTMLDivElement>;
  scrollToBadges: () => void;
}

/** Lets a badge on the avatar scroll to the list of badges; null outside a member's profile. */
export const ScrollToBadgesContext = createContext<ScrollToBadges | null>(null);

export const useScrollToBadgesContext = () => useContext(ScrollToBadgesContext);
