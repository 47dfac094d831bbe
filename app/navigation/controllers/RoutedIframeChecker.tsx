import { useModal } from 'app/_components/Modals';
import { history, useHistory } from 'app/_helpers/history';
import { useEffect } from 'react';

/** Closes a framed page in a dialog once the member has gone to another address. */
export function RoutedIframeChecker() {
  const { modalHasRoute, closeModal } = useModal();
  const { pathname } = useHistory().location;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the drawn address may lag behind the real one
  useEffect(() => {
    if (modalHasRoute && modalHasRoute !== history.location.pathname) closeModal();
  }, [modalHasRoute, closeModal, pathname]);
  return null;
}
