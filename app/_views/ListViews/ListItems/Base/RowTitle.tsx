import { opensNewTab } from 'app/_helpers/opensNewTab';
import { styled } from 'lib/styling';
import type { MouseEvent, ReactNode } from 'react';

interface RowTitleProps {
  /** The row's link target; without it the title renders as a button. */
  href?: string;
  clickable?: boolean;
  selected?: boolean;
  children: ReactNode;
}

/** The card handles plain clicks. */
function handleClick(event: MouseEvent) {
  if (opensNewTab(event)) event.stopPropagation();
  else event.preventDefault();
}

/** A row's title, as a link or button whose click area covers the whole card. */
export function RowTitle({ href, clickable = false, selected, children }: RowTitleProps) {
  if (!clickable) return children;
  const current = selected ? 'true' : undefined;
  return href ? (
    <Link href={href} aria-current={current} onClick={handleClick}>
      {children}
    </Link>
  ) : (
    <Button type="button" aria-current={current}>
      {children}
    </Button>
  );
}

const Link = styled.a`
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font: inherit;
  text-align: left;
  text-decoration: none;
  cursor: pointer;
  outline: none;
  -webkit-touch-callout: none;
  /* Covers the card, which is the nearest positioned ancestor. */
  &::after {
    content: '';
    position: absolute;
    inset: 0;
    border-radius: 0.375rem;
  }
  &:focus-visible::after {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
`;

const Button = Link.withComponent('button');
