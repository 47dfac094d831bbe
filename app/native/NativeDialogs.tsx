import { handleOpenURL } from 'app/_helpers/auth/handleOpenURL';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { takeStoredLaunchUrl } from 'app/_helpers/auth/storedLaunchUrl';
import { useHandleOpenURL } from 'app/_helpers/auth/useHandleOpenUrl';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { toBaseUrl } from 'lib/session/mainDomain';
import { parseUrl } from 'lib/url';
import { useCallback } from 'react';
import { ModalProvider } from '../_components/Modals/ModalProvider';
import { useConfirmSwitch } from '../_components/Modals/useConfirmSwitch';
import { useBridgeEvent } from './useBridgeEvent';
import { useOnlineOfflineHandler } from './useOnlineOfflineHandler';

/** Prompts before a launch URL replaces the member's session: anybody can send such a link. */
function useConfirmLaunch() {
  const confirmSwitch = useConfirmSwitch();
  return useCallback(
    (server: string) =>
      confirmSwitch(
        <Translate
          id="launch_switch_message"
          extraProps={{ server: parseUrl(toBaseUrl(server))?.host }}
        />,
      ),
    [confirmSwitch],
  );
}

/** Handles deep links into the phone app, including the one that launched it. */
function Launches() {
  const { setLoggedIn } = useRootContext();
  const confirmSwitch = useConfirmLaunch();
  const listener = { history, setLoggedIn, confirmSwitch };
  useHandleOpenURL(listener);
  useBridgeEvent('deviceready', () => {
    const url = takeStoredLaunchUrl();
    if (url) handleOpenURL({ ...listener, url });
  });
  return null;
}

function NetworkNotice() {
  useOnlineOfflineHandler();
  return null;
}

/** Dialogs triggered by the device. Each has its own modal stack, so it never closes another. */
export function NativeDialogs() {
  return (
    <>
      <ModalProvider>
        <NetworkNotice />
      </ModalProvider>
      <ModalProvider>
        <Launches />
      </ModalProvider>
    </>
  );
}
