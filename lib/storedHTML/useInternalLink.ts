import type { MouseEvent } from 'react';
import { useParsedContentContext } from './ParsedContentContext';
import type { InternalUrl } from './parseInternalUrl';

/** Anchor props for in-app navigation. Empty outside the app (in an email, for example). */
export function useInternalLink({ pathName, queryString }: InternalUrl) {
  const { onInternalLinkClick } = useParsedContentContext();
  if (!onInternalLinkClick) return {};
  return {
    href: pathName + queryString,
    onClick: (event: MouseEvent) => {
      event.preventDefault();
      onInternalLinkClick({ pathName, queryString });
    },
  };
}
