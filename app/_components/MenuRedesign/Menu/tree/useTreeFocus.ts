import { isFocusLost } from 'app/_helpers/isFocusLost';
import {
  type FocusEvent,
  type KeyboardEvent,
  type RefObject,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { findRowByText, moveInTree } from '../model/treeKeys';
import type { MenuRow } from '../model/walkMenu';

const TYPING_PAUSE = 700;

interface TreeFocus {
  rows: MenuRow[];
  /** The tab stop until a row has been focused. */
  selectedKey?: string;
  /** The active row's element. */
  activeRow: RefObject<HTMLElement | null>;
  reveal: (index: number) => void;
}

/**
 * Roving tabindex: only the active row and its buttons are in the tab order. Arrow keys, Home, End
 * and type-ahead move to the other rows.
 */
export function useTreeFocus({ rows, selectedKey, activeRow, reveal }: TreeFocus) {
  const [visitedKey, setVisitedKey] = useState<string>();
  /** Index of the focused row; undefined while the focus is outside the tree. */
  const [focusedAt, setFocusedAt] = useState<number>();
  const typing = useRef({ text: '', at: 0 });
  const isShown = rows.some(({ key }) => key === visitedKey);
  const successor = focusedAt === undefined ? undefined : (rows[focusedAt] ?? rows.at(-1));
  const activeKey = isShown ? visitedKey : (successor?.key ?? selectedKey ?? rows[0]?.key);

  // When the focused row unmounts (say, moved to the favourites), focus the row that replaces it.
  useLayoutEffect(() => {
    if (!successor || !isFocusLost()) return;
    activeRow.current?.focus({ preventScroll: true });
  }, [successor, activeRow]);

  const moveTo = (index: number) => {
    // Off-screen rows may not be mounted, so render the row before focusing it.
    flushSync(() => setVisitedKey(rows[index]?.key));
    reveal(index);
    activeRow.current?.focus({ preventScroll: true });
  };

  const onFocus = ({ target }: FocusEvent<HTMLElement>) => {
    const row = target.closest<HTMLElement>('[role="treeitem"]');
    if (!row) return;
    setVisitedKey(row.dataset.key);
    setFocusedAt(rows.findIndex(({ key }) => key === row.dataset.key));
  };
  const onBlur = () => setFocusedAt(undefined);

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const { target, key, timeStamp } = event;
    // Buttons inside a row handle their own keys.
    if (target !== activeRow.current || event.ctrlKey || event.metaKey || event.altKey) return;
    const at = rows.findIndex((row) => row.key === activeKey);
    const isTyping = timeStamp - typing.current.at < TYPING_PAUSE && typing.current.text !== '';
    const isLetter = key.length === 1 && (key !== ' ' || isTyping);
    if (isLetter) {
      const text = (isTyping ? typing.current.text : '') + key;
      typing.current = { text, at: timeStamp };
      event.preventDefault();
      moveTo(findRowByText(rows, at, text));
      return;
    }
    const move = moveInTree(rows, at, key);
    if (move === undefined) return;
    event.preventDefault();
    if (move === 'click') activeRow.current?.click();
    else moveTo(move);
  };

  return { activeKey, onFocus, onBlur, onKeyDown };
}
