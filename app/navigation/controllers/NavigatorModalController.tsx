import { useModal } from 'app/_components/Modals';
import { history, useHistory } from 'app/_helpers/history';
import { type ReactNode, useEffect } from 'react';

/** Closes the dialogs of a screen that the member has left. */
export function NavigatorModalController({ children }: { children: ReactNode }) {
  const { leaveModalsBehind } = useModal();
  const { pathname } = useHistory().location;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the drawn address may lag behind the real one
  useEffect(() => leaveModalsBehind(history.location.pathname), [leaveModalsBehind, pathname]);
  return children;
}
