import { useCallback, useRef, useState } from 'react';
import { type CloseVeto, mayClose, withVeto } from './closeVetoes';
import type { RightDrawerType } from './RightDrawerType';

interface RightDrawerState {
  isRightDrawerOpen: boolean;
  /** What the drawer holds, or held when it closed. */
  rightDrawerType: RightDrawerType | null;
  rightDrawerProps: object;
}

export interface RightDrawerRequest {
  /** Opens or closes; without it the drawer does the opposite of what it did. */
  open?: boolean;
  type?: RightDrawerType;
  /** For the component that the type shows. */
  drawerProps?: object;
}

const closed: RightDrawerState = {
  isRightDrawerOpen: false,
  rightDrawerType: null,
  rightDrawerProps: {},
};

/** The drawer on the right, and who must be asked before it closes. */
export function useRightDrawer() {
  const [drawer, setDrawer] = useState(closed);
  // Two requests of one click must see each other's outcome.
  const latest = useRef(closed);
  const vetoes = useRef<readonly CloseVeto[]>([]);

  const requestRightDrawer = useCallback(({ open, type, drawerProps }: RightDrawerRequest) => {
    const change = (news: Partial<RightDrawerState>) => {
      latest.current = { ...latest.current, ...news };
      setDrawer(latest.current);
    };
    const { isRightDrawerOpen, rightDrawerType } = latest.current;
    const holdsOther = isRightDrawerOpen && type !== undefined && type !== rightDrawerType;
    if (type) change({ rightDrawerType: type, rightDrawerProps: drawerProps ?? {} });
    if (holdsOther || (open ?? !isRightDrawerOpen)) return change({ isRightDrawerOpen: true });

    // A veto counts once, so the second attempt to close succeeds.
    const asked = vetoes.current;
    vetoes.current = [];
    if (mayClose(asked)) change({ isRightDrawerOpen: false });
  }, []);

  const addOnCloseCallback = useCallback(
    (id: string, callback: CloseVeto['callback'], shouldClose: boolean) => {
      vetoes.current = withVeto(vetoes.current, { id, callback, shouldClose });
    },
    [],
  );

  return { ...drawer, requestRightDrawer, addOnCloseCallback };
}
