import type { MouseEvent } from 'react';
import type { InternalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';

/** What makes an anchor lead to a screen of the app. Where no app is around it, as in a mail, it leads nowhere. */
export function useInternalLink({ pathName, queryString }: InternalAddress) {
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
