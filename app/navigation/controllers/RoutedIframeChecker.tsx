import { useModal } from 'app/_components/Modals/ModalContext';
import { history, useHistory } from 'app/_helpers/history';
import { useEffect } from 'react';

/** Closes an iframe dialog when the member navigates away from its route. */
export function RoutedIframeChecker() {
  const { modalHasRoute, closeModal } = useModal();
  const { pathname } = useHistory().location;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rendered pathname may lag behind history.location
  useEffect(() => {
    if (modalHasRoute && modalHasRoute !== history.location.pathname) closeModal();
  }, [modalHasRoute, closeModal, pathname]);
  return null;
}
