import { isFocusLost } from 'app/_helpers/isFocusLost';
import { type RefObject, useEffect, useRef } from 'react';
import type { RowId } from './rowLayout';

interface UsedRows {
  list: RefObject<HTMLElement | null>;
  ids: readonly RowId[];
  /** The position and id of each rendered row. */
  rendered: readonly [position: number, id: RowId][];
  /** The row that has the focus comes last. */
  used: ReadonlySet<RowId>;
}

/**
 * When the row with the focus leaves the list, perhaps because a colleague has removed it, the focus
 * goes to the row that takes its place. Returns the list's event handlers.
 */
export function useFocusSuccession({ list, ids, rendered, used }: UsedRows) {
  const hasFocus = useRef(false);
  const before = useRef(ids);
  useEffect(() => {
    const focused = [...used].at(-1) ?? '';
    const position = before.current.indexOf(focused);
    before.current = ids;
    if (!hasFocus.current || position < 0 || ids.includes(focused)) return;
    hasFocus.current = false;
    if (!isFocusLost()) return;
    const distances = rendered.map(([other]) => Math.abs(other - position));
    const successor = list.current?.children[distances.indexOf(Math.min(...distances))];
    if (!(successor instanceof HTMLElement)) return;
    // Not one of its controls, which a second press of the same key would hit.
    successor.tabIndex = -1;
    successor.focus({ preventScroll: true });
  });
  return {
    onFocus: () => {
      hasFocus.current = true;
    },
    // React reports no blur for an element that it removes.
    onBlur: () => {
      hasFocus.current = false;
    },
  };
}
