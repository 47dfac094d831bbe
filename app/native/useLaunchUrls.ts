/*
 * Routes deep links to handleOpenURL with the history, the login setter and the account-switch
 * prompt. Links are covered by a subscription, and the stored launch URL is picked up on
 * deviceready, when there may be none to handle.
 */
import { handleOpenURL } from 'app/_helpers/auth/handleOpenURL';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { takeStoredLaunchUrl } from 'app/_helpers/auth/storedLaunchUrl';
import { useHandleOpenURL } from 'app/_helpers/auth/useHandleOpenUrl';
import { history } from 'app/_helpers/history';
import { useBridgeEvent } from './useBridgeEvent';
import { useConfirmSwitch } from './useConfirmSwitch';

/** Handles deep links into the phone app, including the one that launched it. */
export function useLaunchUrls() {
  const { setLoggedIn } = useRootContext();
  const confirmSwitch = useConfirmSwitch();
  const listener = { history, setLoggedIn, confirmSwitch };
  useHandleOpenURL(listener);
  useBridgeEvent('deviceready', () => {
    const url = takeStoredLaunchUrl();
    if (url) handleOpenURL({ ...listener, url });
  });
}
