import { useModal } from 'app/_components/Modals/ModalContext';
import { history, useHistory } from 'app/_helpers/history';
import { type ReactNode, useEffect } from 'react';

/** Closes the dialogs of a screen that the member has left. */
export function NavigatorModalController({ children }: { children: ReactNode }) {
  const { closeModalsOnNavigation } = useModal();
  const { pathname } = useHistory().location;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rendered pathname may lag behind history.location
  useEffect(
    () => closeModalsOnNavigation(history.location.pathname),
    [closeModalsOnNavigation, pathname],
  );
  return children;
}
