import { useHistory } from 'app/_helpers/history';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useEffect, useEffectEvent } from 'react';
import { neighbourAddress } from './neighbourAddress';

export const WHICH_UP = 38;
export const WHICH_DOWN = 40;
const steps: Record<number, -1 | 1> = { [WHICH_UP]: -1, [WHICH_DOWN]: 1 };

/** Where the keys already mean something. */
export const inputs = ['input', 'select', 'button', 'textarea'];

const takesKeys = (element: Element | null) =>
  element instanceof HTMLElement &&
  (element.isContentEditable || inputs.includes(element.localName));

interface KeyPressNavigation {
  postList?: readonly { id: number }[] | null;
  /** Called with the post that the keys have led to. */
  onMove?: (id: number) => void;
}

/** Lets the Up and Down keys open the post above or below the open one. */
export function useKeyPressNavigation({ postList, onMove }: KeyPressNavigation) {
  const { push, location } = useHistory();
  const { postId } = useRouteParams();

  const press = useEffectEvent(({ keyCode }: KeyboardEvent) => {
    const step = steps[keyCode];
    if (!step || !postId || !postList || takesKeys(document.activeElement)) return;
    const at = postList.findIndex(({ id }) => String(id) === postId);
    const next = at < 0 ? undefined : postList[at + step];
    if (!next) return;
    void push(neighbourAddress(location, postId, next.id));
    onMove?.(next.id);
  });
  useEffect(() => {
    window.addEventListener('keydown', press, { capture: true });
    return () => window.removeEventListener('keydown', press, { capture: true });
  }, []);
}
