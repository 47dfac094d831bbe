import styled from '@emotion/styled';
import { openOutside } from 'lib/openOutside';
import type { ComponentProps, MouseEvent } from 'react';
import { type InternalAddress, internalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';
import { useInternalLink } from './useInternalLink';

/** A link with the words and the look that its author gave it. */
export function StoredAnchor({ href, ...anchor }: ComponentProps<'a'>) {
  const { appDomainName } = useParsedContentContext();
  if (!href) return <a {...anchor} />;
  const address = internalAddress(href, appDomainName);
  if (address) return <InwardAnchor address={address} {...anchor} />;
  const open = (event: MouseEvent) => {
    event.preventDefault();
    openOutside(href);
  };
  return <a {...anchor} href={href} onClick={open} />;
}

function InwardAnchor({ address, ...anchor }: ComponentProps<'a'> & { address: InternalAddress }) {
  return <Plain {...anchor} {...useInternalLink(address)} />;
}

const Plain = styled.a`
  text-decoration: none;
  cursor: pointer;
`;
