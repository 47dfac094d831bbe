import { history } from 'app/_helpers/history';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useEffect, useEffectEvent, useRef } from 'react';
import { neighbourPath } from './neighbourPath';

const WHICH_UP = 38;
const WHICH_DOWN = 40;
const steps: Record<number, -1 | 1> = { [WHICH_UP]: -1, [WHICH_DOWN]: 1 };

/** Elements in which the arrow keys keep their default behaviour. */
const inputs = ['input', 'select', 'button', 'textarea'];

const takesKeys = (element: Element | null) =>
  element instanceof HTMLElement &&
  (element.isContentEditable || inputs.includes(element.localName));

interface KeyPressNavigation {
  postList?: readonly { id: number }[] | null;
  /** Called with the id of the post that was navigated to. */
  onMove?: (id: number) => void;
}

/** Lets the Up and Down keys open the post above or below the open one. */
export function useKeyPressNavigation({ postList, onMove }: KeyPressNavigation) {
  const { postId: shownId } = useRouteParams();
  // The next press may come before React has rendered the post that the last one went to.
  const last = useRef<{ postId: string; pathname: string }>(undefined);

  const onKeyDown = useEffectEvent(({ keyCode }: KeyboardEvent) => {
    const step = steps[keyCode];
    const { location } = history;
    const postId = last.current?.pathname === location.pathname ? last.current.postId : shownId;
    if (!step || !postId || !postList || takesKeys(document.activeElement)) return;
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
