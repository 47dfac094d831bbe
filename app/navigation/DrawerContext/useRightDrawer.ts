import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { history } from 'app/_helpers/history';
import { isEqual } from 'app/_helpers/isEqual';
import { createPlace } from 'app/_helpers/unsavedWork/places';
import { closePlace, hasUnsavedWork, isPageReplaced } from 'app/_helpers/unsavedWork/unsavedWork';
import { sessionStore, store } from 'lib/session/storage';
import { useCallback, useEffect, useMemo, useState } from 'react';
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

/** Where the tab notes the draft that is open when a new release has the page reloaded. */
const OPEN_DRAFT = 'openDraft';

function reopenedDraft(): RightDrawerState {
  const postId = Number(sessionStore()?.getItem(OPEN_DRAFT));
  sessionStore()?.removeItem(OPEN_DRAFT);
  if (!postId) return closed;
  return { isRightDrawerOpen: true, rightDrawerType: 'draftPost', rightDrawerProps: { postId } };
}

/**
 * What the drawer shows. It outlives the component, since all screens may have to start anew within a
 * session, and a second request in the same event sees the result of the first.
 */
let latest = reopenedDraft();
onSessionChange(() => {
  latest = closed;
});

/** What opens instead if they do: the draft that a new post has become. */
let successor: Partial<RightDrawerState> = {};

export function setDrawerSuccessor({ type, drawerProps = {} }: RightDrawerRequest) {
  successor = type ? { rightDrawerType: type, rightDrawerProps: drawerProps } : {};
}

function resumedDrawer() {
  latest = latest.isRightDrawerOpen ? { ...latest, ...successor } : closed;
  return latest;
}

window.addEventListener('pagehide', () => {
  const { rightDrawerType, rightDrawerProps } = resumedDrawer();
  if (isPageReplaced() && rightDrawerType === 'draftPost' && 'postId' in rightDrawerProps)
    store(sessionStore(), OPEN_DRAFT, String(rightDrawerProps.postId));
});

/** The least width, in pixels, in which a post can be read beside the drawer. */
const READABLE = 336;

function coversScreen() {
  const panel = document.getElementById('right-drawer')?.firstElementChild;
  return panel ? window.innerWidth - panel.clientWidth < READABLE : false;
}

/**
 * State of the right drawer. Unsaved work in it is asked about before it closes or changes. Where it
 * covers the screen, it makes way for what the member opens there.
 */
export function useRightDrawer() {
  const [drawer, setDrawer] = useState(resumedDrawer);
  const [rightDrawerPlace] = useState(() =>
    createPlace(
      // What happens below it by itself, such as a redirect, leaves it open.
      (_path, isNewEntry) => isNewEntry && latest.isRightDrawerOpen && coversScreen(),
    ),
  );

  const change = useCallback((patch: Partial<RightDrawerState>) => {
    latest = { ...latest, ...patch };
    setDrawer(latest);
  }, []);
  const actions = useMemo(() => {
    const closeRightDrawer = (then?: () => void) =>
      void closePlace(rightDrawerPlace, () => {
        change({ isRightDrawerOpen: false });
        then?.();
      });

    const requestRightDrawer = ({ open, type, drawerProps = {} }: RightDrawerRequest) => {
      const { isRightDrawerOpen, rightDrawerType, rightDrawerProps } = latest;
      const isOther = type !== undefined && type !== rightDrawerType;
      if (!(isRightDrawerOpen && isOther) && !(open ?? !isRightDrawerOpen)) {
        if (isRightDrawerOpen) closeRightDrawer();
        return;
      }
      if (!type) return change({ isRightDrawerOpen: true });
      const show = () => {
        successor = {};
        change({ isRightDrawerOpen: true, rightDrawerType: type, rightDrawerProps: drawerProps });
      };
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
  }, [rightDrawerPlace, change]);

  useEffect(
    () => history.onPush(() => coversScreen() && change({ isRightDrawerOpen: false })),
    [change],
  );
  return { ...drawer, ...actions, rightDrawerPlace };
}
