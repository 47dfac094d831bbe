import { styled } from 'lib/styling';
import {
  Children,
  type ComponentProps,
  createContext,
  type KeyboardEvent,
  useContext,
} from 'react';
import type { Selection } from './selection';

export interface BarProps extends Omit<ComponentProps<'div'>, 'onChange'> {
  /** Entries share the width of the bar. */
  variant?: 'fullWidth' | 'standard';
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
  return (
    <Row role="tablist" onKeyDown={moveFocus} {...rest}>
      {Children.map(children, (child, index) => (
        <EntryContext value={{ ...selection, variant, textColor, index }}>{child}</EntryContext>
      ))}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
`;
