import { history } from 'app/_helpers/history';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { neighbourPath } from './neighbourPath';

const WHICH_UP = 38;
const WHICH_DOWN = 40;
const steps: Record<number, -1 | 1> = { [WHICH_UP]: -1, [WHICH_DOWN]: 1 };

/** Everywhere else the arrow keys scroll, or move in a menu or a field. */
const isFree = (list: Element | null | undefined) => {
  const active = document.activeElement;
  return !active || active === document.body || Boolean(list?.contains(active));
};

interface KeyPressNavigation {
  /** The element with the rows. */
  list: RefObject<Element | null>;
  postList?: readonly { id: number }[] | null;
  /** Called with the id of the post that was navigated to. */
  onMove?: (id: number) => void;
}

/**
 * Lets the Up and Down keys open the post above or below the open one, while the focus is in the list
 * or nowhere.
 */
export function useKeyPressNavigation({ list, postList, onMove }: KeyPressNavigation) {
  const { postId: shownId } = useRouteParams();
  // The next press may come before React has rendered the post that the last one went to.
  const last = useRef<{ postId: string; pathname: string }>(undefined);

  const onKeyDown = useEffectEvent(({ keyCode }: KeyboardEvent) => {
    const step = steps[keyCode];
    const { location } = history;
    const postId = last.current?.pathname === location.pathname ? last.current.postId : shownId;
    if (!step || !postId || !postList || !isFree(list.current)) return;
    const at = postList.findIndex(({ id }) => String(id) === postId);
    const next = at < 0 ? undefined : postList[at + step];
    if (!next) return;
    const path = neighbourPath(location, postId, next.id);
    last.current = {
      postId: String(next.id),
      pathname: path.slice(0, path.length - location.search.length),
    };
    void history.push(path);
    onMove?.(next.id);
  });
  useEffect(() => {
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => window.removeEventListener('keydown', onKeyDown, { capture: true });
  }, []);
}
