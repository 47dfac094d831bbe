import { useHistory } from 'app/_helpers/history';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useEffect, useEffectEvent } from 'react';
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
  const { push, location } = useHistory();
  const { postId } = useRouteParams();

  const onKeyDown = useEffectEvent(({ keyCode }: KeyboardEvent) => {
    const step = steps[keyCode];
    if (!step || !postId || !postList || takesKeys(document.activeElement)) return;
    const at = postList.findIndex(({ id }) => String(id) === postId);
    const next = at < 0 ? undefined : postList[at + step];
    if (!next) return;
    void push(neighbourPath(location, postId, next.id));
    onMove?.(next.id);
  });
  useEffect(() => {
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => window.removeEventListener('keydown', onKeyDown, { capture: true });
  }, []);
}
