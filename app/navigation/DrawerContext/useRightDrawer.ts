import { useCallback, useRef, useState } from 'react';
import type { RightDrawerProps } from '../RightDrawer/rightDrawerTypeMap';
import { type CloseVeto, mayClose, withVeto } from './closeVetoes';
import type { RightDrawerType } from './RightDrawerType';

interface RightDrawerState {
  isRightDrawerOpen: boolean;
  /** The current content, or the last one if the drawer is closed. */
  rightDrawerType: RightDrawerType | null;
  rightDrawerProps: object;
}

/** A type of content with its props, which may be left out only if all of them are optional. */
type Content<Type> = Type extends RightDrawerType
  ? Record<never, never> extends RightDrawerProps<Type>
    ? { type: Type; drawerProps?: RightDrawerProps<Type> }
    : { type: Type; drawerProps: RightDrawerProps<Type> }
  : never;

export type RightDrawerRequest = {
  /** Omit to toggle. */
  open?: boolean;
} & (Content<RightDrawerType> | { type?: never; drawerProps?: never });

const closed: RightDrawerState = {
  isRightDrawerOpen: false,
  rightDrawerType: null,
  rightDrawerProps: {},
};

/** State of the right drawer, and the callbacks that can veto closing it. */
export function useRightDrawer() {
  const [drawer, setDrawer] = useState(closed);
  // A ref, so that a second request in the same event sees the result of the first.
  const latest = useRef(closed);
  const vetoes = useRef<readonly CloseVeto[]>([]);

  const requestRightDrawer = useCallback(({ open, type, drawerProps }: RightDrawerRequest) => {
    const change = (patch: Partial<RightDrawerState>) => {
      latest.current = { ...latest.current, ...patch };
      setDrawer(latest.current);
    };
    const { isRightDrawerOpen, rightDrawerType } = latest.current;
    const showsOtherContent = isRightDrawerOpen && type !== undefined && type !== rightDrawerType;
    if (showsOtherContent || (open ?? !isRightDrawerOpen)) {
      // Only when opening: if closing is vetoed, the content must keep its props.
      if (type) change({ rightDrawerType: type, rightDrawerProps: drawerProps ?? {} });
      return change({ isRightDrawerOpen: true });
    }

    // A veto counts once, so the second attempt to close succeeds.
    const pending = vetoes.current;
    vetoes.current = [];
    if (mayClose(pending)) change({ isRightDrawerOpen: false });
  }, []);

  const addOnCloseCallback = useCallback(
    (id: string, callback: CloseVeto['callback'], shouldClose: boolean) => {
      vetoes.current = withVeto(vetoes.current, { id, callback, shouldClose });
    },
    [],
  );

  const removeOnCloseCallback = useCallback((id: string) => {
    vetoes.current = vetoes.current.filter((veto) => veto.id !== id);
  }, []);

  return { ...drawer, requestRightDrawer, addOnCloseCallback, removeOnCloseCallback };
}
