import { styled } from 'lib/styling';
import { type ComponentType, type MouseEvent, type ReactNode, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { Hide, Show } from './Toggles';

interface FooterProps {
  showLabel?: ReactNode;
  hideLabel?: ReactNode;
  onClick?: (event: MouseEvent) => void;
  /** Stays mounted while the footer is collapsed; it can defer loading until `opened` is true. */
  Component?: ComponentType<{ opened: boolean }>;
  /** Replaces `Component`. */
  children?: ReactNode;
  opened?: boolean;
  /** The button's accessible name, if it has no labels. */
  name?: string;
}

/** A collapsible section below a row. */
export function Footer({
  showLabel,
  hideLabel,
  onClick,
  Component,
  children,
  opened = false,
  name,
}: FooterProps) {
  const [isOpen, setOpen] = useState(opened);
  const [lastOpened, setLastOpened] = useState(opened);
  if (lastOpened !== opened) {
    setLastOpened(opened);
    setOpen(opened);
  }
  const content = useRef<HTMLDivElement>(null);
  const toggle = (event: MouseEvent) => {
    event.stopPropagation();
    flushSync(() => {
      setOpen(!isOpen);
      onClick?.(event);
    });
    // It opens above the button, where the Tab key would never get.
    if (!isOpen) content.current?.focus({ preventScroll: true });
  };
  return (
    <Panel>
      <Fold isOpen={isOpen} inert={!isOpen}>
        <div ref={content} tabIndex={-1}>
          {Component ? <Component opened={isOpen} /> : children}
        </div>
      </Fold>
      <Line
        type="button"
        aria-label={name}
        aria-expanded={isOpen}
        isSpread={Boolean(showLabel && hideLabel)}
        isOpen={isOpen}
        onClick={toggle}
      >
        {isOpen ? <Hide label={hideLabel} /> : <Show label={showLabel} />}
      </Line>
    </Panel>
  );
}

/** Above the link that covers the row's card. */
const Panel = styled.div`
  position: relative;
  z-index: 1;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const own = { shouldForwardProp: (name: string) => name !== 'isOpen' && name !== 'isSpread' };

const Fold = styled('div', own)<{ isOpen: boolean }>`
  display: grid;
  grid-template-rows: ${({ isOpen }) => (isOpen ? '1fr' : '0fr')};
  transition: grid-template-rows 0.3s ease;
  > div {
    overflow: hidden;
    outline: none;
  }
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;

const Line = styled('button', own)<{ isOpen: boolean; isSpread: boolean }>`
  display: flex;
  align-items: center;
  justify-content: ${({ isSpread }) => (isSpread ? 'space-between' : 'center')};
  margin-bottom: ${({ isOpen }) => (isOpen ? '0.5rem' : 0)};
  padding: 0 0.5rem;
  width: 100%;
  min-height: 2.5rem;
  border: 0;
  background: none;
  color: inherit;
  cursor: pointer;
`;
