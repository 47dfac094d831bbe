import { getCookie } from 'app/_helpers/auth/utils';
import { history, useHistory } from 'app/_helpers/history';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { isPasswordLink, loginRoutes } from 'app/_views/LoginView/loginRoutes';
import { isNative } from 'lib/bridge';
import { getMobileSystem } from 'lib/device';
import { useAppSettings } from 'lib/ui';
import { useEffect, useState } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalProvider } from '../_components/Modals/ModalProvider';
import { ModalType } from '../_components/Modals/ModalType';
import { WITH_KEYS } from './pendingRedirect';

const PASSWORD_PAGES: string[] = [loginRoutes.sendResetPasswordRequest, loginRoutes.newPassword];

function Opener() {
  const { openModal, closeModal } = useModal();
  const { location } = useHistory();
  const { mobile_versions } = useAppSettings();
  const [isDismissed] = useLocalStorage(LocalStorageKey.downloadOverlayDismissed, 0);
  const [isSigningOn] = useState(() => Boolean(getCookie(WITH_KEYS)));

  const system = getMobileSystem();
  const hasApp = Object.keys(mobile_versions ?? {}).length > 0;
  const isOffered = system && hasApp && !mobile_versions?.hide_mobile_overlay?.includes(system);
  const isPasswordPage = PASSWORD_PAGES.includes(location.pathname) || isPasswordLink(location);
  const isWanted = isOffered && !isNative() && !isDismissed && !isSigningOn && !isPasswordPage;

  useEffect(() => {
    if (!isWanted) return;
    openModal(ModalType.downloadOverlay, { fullScreen: true }, { location: history.location });
    return closeModal;
  }, [isWanted, openModal, closeModal]);
  return null;
}

/**
 * Invites visitors in a phone's browser to use the organisation's app. It has its own provider, so
 * that it never closes another dialog and isn't closed by a redirect.
 */
export const DownloadOverlay = () => (
  <ModalProvider>
    <Opener />
  </ModalProvider>
);
