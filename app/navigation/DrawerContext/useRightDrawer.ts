import { isEqual } from 'app/_helpers/isEqual';
import { createPlace } from 'app/_helpers/unsavedWork/places';
import { closePlace, hasUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useMemo, useRef, useState } from 'react';
import type { RightDrawerProps } from '../RightDrawer/rightDrawerTypeMap';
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

/** State of the right drawer. Unsaved work in it is asked about before it closes or changes. */
export function useRightDrawer() {
  const [drawer, setDrawer] = useState(closed);
  // A ref, so that a second request in the same event sees the result of the first.
  const latest = useRef(closed);
  // It stays open on every screen.
  const [rightDrawerPlace] = useState(() => createPlace(() => false));

  const actions = useMemo(() => {
    const change = (patch: Partial<RightDrawerState>) => {
      latest.current = { ...latest.current, ...patch };
      setDrawer(latest.current);
    };
    const closeRightDrawer = (then?: () => void) =>
      void closePlace(rightDrawerPlace, () => {
        change({ isRightDrawerOpen: false });
        then?.();
      });

    const requestRightDrawer = ({ open, type, drawerProps = {} }: RightDrawerRequest) => {
      const { isRightDrawerOpen, rightDrawerType, rightDrawerProps } = latest.current;
      const isOther = type !== undefined && type !== rightDrawerType;
      if (!(isRightDrawerOpen && isOther) && !(open ?? !isRightDrawerOpen)) {
        if (isRightDrawerOpen) closeRightDrawer();
        return;
      }
      if (!type) return change({ isRightDrawerOpen: true });
      const show = () =>
        change({ isRightDrawerOpen: true, rightDrawerType: type, rightDrawerProps: drawerProps });
      const isShown = isRightDrawerOpen && !isOther && isEqual(drawerProps, rightDrawerProps);
      if (isRightDrawerOpen && !isShown) void closePlace(rightDrawerPlace, show, true);
      else show();
    };
    return {
      requestRightDrawer,
      closeRightDrawer,
      /** Whether closing the drawer asks about unsaved work. */
      isRightDrawerUnsaved: () => hasUnsavedWork(rightDrawerPlace),
    };
  }, [rightDrawerPlace]);
  return { ...drawer, ...actions, rightDrawerPlace };
}
