/*
 * Sends launch addresses to handleOpenURL along two routes that share one set of dependencies: a
 * subscription for the addresses that come in, and a single look at the kept address once the
 * bridge reports that the device is ready.
 */
import { handleOpenURL } from 'app/_helpers/auth/handleOpenURL';
import { takeLaunchAddress } from 'app/_helpers/auth/keptLaunch';
import { useHandleOpenURL } from 'app/_helpers/auth/useHandleOpenUrl';
import { history } from 'app/_helpers/history';
import { useRootContext } from 'app/Root/RootContext';
import { useBridgeEvent } from './useBridgeEvent';
import { useConfirmSwitch } from './useConfirmSwitch';

/** Opens the addresses that launch the phone app, the one that started it included. */
export function useLaunchAddresses() {
  const { setLoggedIn } = useRootContext();
  const confirmSwitch = useConfirmSwitch();
  const listener = { history, setLoggedIn, confirmSwitch };
  useHandleOpenURL(listener);
  useBridgeEvent('deviceready', () => {
    const url = takeLaunchAddress();
    if (url) handleOpenURL({ ...listener, url });
  });
}
