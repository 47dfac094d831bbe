import { css } from '@emotion/react';
import { styled } from 'lib/styling';
import {
  Children,
  type ComponentProps,
  createContext,
  type KeyboardEvent,
  useContext,
  useLayoutEffect,
  useRef,
} from 'react';
import type { Selection } from './selection';

export interface BarProps extends Omit<ComponentProps<'div'>, 'onChange'> {
  /** "fullWidth": entries share the width of the bar; "scrollable": it scrolls if they don't fit. */
  variant?: 'fullWidth' | 'scrollable' | 'standard';
  /** Use "secondary" on a dark background. */
  textColor?: 'primary' | 'secondary';
}

interface Entry extends Selection, Pick<BarProps, 'variant' | 'textColor'> {
  /** The entry's own position. */
  index: number;
}

const EntryContext = createContext<Entry>({
  selectedIndex: 0,
  setSelectedIndex: () => {},
  index: 0,
});

/** The bar's state and the entry's index, available at any nesting depth. */
export const useEntry = () => useContext(EntryContext);

const moves: Record<string, (index: number, last: number) => number> = {
  ArrowLeft: (index, last) => (index === 0 ? last : index - 1),
  ArrowRight: (index, last) => (index === last ? 0 : index + 1),
  Home: () => 0,
  End: (_, last) => last,
};

/** The arrow keys move the focus; Enter and Space select. */
function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const move = moves[event.key];
  if (!move) return;
  const entries = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]:enabled')];
  const index = entries.indexOf(event.target as HTMLElement);
  if (index < 0) return;
  event.preventDefault();
  entries[move(index, entries.length - 1)]?.focus();
}

/** Centres the selected entry, as far as the row scrolls. */
function scrollToSelected(row: HTMLElement) {
  const entry = row.querySelector('[aria-selected=true]')?.getBoundingClientRect();
  if (!entry) return;
  const { left, width } = row.getBoundingClientRect();
  row.scrollLeft += entry.left - left - (width - entry.width) / 2;
}

/**
 * A row of entries of which one is selected. Entries may be nested in wrappers, which MUI's own tab
 * bar can't navigate by keyboard.
 */
export function Bar({
  selection,
  variant = 'standard',
  textColor = 'primary',
  children,
  ...rest
}: BarProps & { selection: Selection }) {
  const row = useRef<HTMLDivElement>(null);
  const { selectedIndex } = selection;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect finds the selected entry itself
  useLayoutEffect(() => {
    const bar = row.current;
    if (variant !== 'scrollable' || !bar) return;
    // Reports the width at once, and again when a phone is turned.
    const observer = new ResizeObserver(() => scrollToSelected(bar));
    observer.observe(bar);
    return () => observer.disconnect();
  }, [variant, selectedIndex]);
  return (
    <Row
      ref={row}
      role="tablist"
      isScrollable={variant === 'scrollable'}
      onKeyDown={moveFocus}
      {...rest}
    >
      {Children.map(children, (child, index) => (
        <EntryContext value={{ ...selection, variant, textColor, index }}>{child}</EntryContext>
      ))}
    </Row>
  );
}

/**
 * Scrolls sideways. Shadows mark an edge with more entries behind it, unless a cover hides them. The
 * scrollbar shows only to a mouse, which can't do without it.
 */
const scrollingRow = (background: string) => css`
  overflow-x: auto;
  scrollbar-width: thin;
  scrollbar-color: transparent transparent;
  &:hover {
    scrollbar-color: auto;
  }
  background:
    linear-gradient(to right, ${background} 1rem, transparent) left / 2rem 100% local,
    linear-gradient(to left, ${background} 1rem, transparent) right / 2rem 100% local,
    linear-gradient(to right, rgb(0 0 0 / 20%), transparent) left / 0.75rem 100% scroll,
    linear-gradient(to left, rgb(0 0 0 / 20%), transparent) right / 0.75rem 100% scroll;
  background-repeat: no-repeat;
`;

const Row = styled('div', { shouldForwardProp: (name) => name !== 'isScrollable' })<{
  isScrollable: boolean;
}>`
  display: flex;
  ${({ isScrollable, theme }) => isScrollable && scrollingRow(theme.color.neutral[50])}
`;
