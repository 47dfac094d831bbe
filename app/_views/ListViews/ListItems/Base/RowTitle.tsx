import { styled } from 'lib/styling';
import type { MouseEvent, ReactNode } from 'react';

interface RowTitleProps {
  /** Where a press on the row leads; without it, the press does something else. */
  href?: string;
  clickable?: boolean;
  selected?: boolean;
  children: ReactNode;
}

/** A plain click belongs to the card around; any other opens the address elsewhere, by the browser. */
function press(event: MouseEvent) {
  if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) event.stopPropagation();
  else event.preventDefault();
}

/** A row's title: the link or button that the whole card is. */
export function RowTitle({ href, clickable = false, selected, children }: RowTitleProps) {
  if (!clickable) return children;
  const current = selected ? 'true' : undefined;
  return href ? (
    <Link href={href} aria-current={current} onClick={press}>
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
  /* Lies over the card, which is the nearest element with a position. */
  &::after {
    content: '';
    position: absolute;
    inset: 0;
    border-radius: 0.375rem;
  }
  &:focus-visible::after {
    outline: 2px solid ${({ theme }) => theme.color.primary};
    outline-offset: -2px;
  }
`;

const Button = Link.withComponent('button');
