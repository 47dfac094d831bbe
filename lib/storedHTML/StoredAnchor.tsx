/*
 * Sends a click on a stored link down one of two paths: addresses within the app go through
 * useInternalLink, and others are handed to openOutside. Without an href it stays a plain anchor.
 */
import styled from '@emotion/styled';
import { openOutside } from 'lib/openOutside';
import type { ComponentProps, MouseEvent } from 'react';
import { useParsedContentContext } from './ParsedContentContext';
import { type InternalUrl, parseInternalUrl } from './parseInternalUrl';
import { useInternalLink } from './useInternalLink';

/** An `<a>` from stored HTML, with the author's text and styling. */
export function StoredAnchor({ href, ...anchor }: ComponentProps<'a'>) {
  const { appDomainName } = useParsedContentContext();
  if (!href) return <a {...anchor} />;
  const internalUrl = parseInternalUrl(href, appDomainName);
  if (internalUrl) return <InternalAnchor internalUrl={internalUrl} {...anchor} />;
  const open = (event: MouseEvent) => {
    event.preventDefault();
    openOutside(href);
  };
  // Both props follow the spread, so a handler among the anchor's own props can't replace this
  // one.
  return <a {...anchor} href={href} onClick={open} />;
}

/**
 * A component of its own, because useInternalLink is a hook and can't run behind the conditions in
 * StoredAnchor.
 */
function InternalAnchor({
  internalUrl,
  ...anchor
}: ComponentProps<'a'> & { internalUrl: InternalUrl }) {
  return <Plain {...anchor} {...useInternalLink(internalUrl)} />;
}

const Plain = styled.a`
  text-decoration: none;
  cursor: pointer;
`;
