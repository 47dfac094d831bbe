import { clearMainDomain } from 'app/_helpers/auth/utils';
import { getBridge, isNative } from 'lib/bridge';
import { getDevice } from 'lib/device';
import { useEffect } from 'react';
import { useBridgeEvent } from './useBridgeEvent';
import { useCheckForUpdate } from './useCheckForUpdate';
import { useHandleBackButton } from './useHandleBackButton';

const HIDE_SPLASHSCREEN_TIMEOUT = 30_000;

const hideSplashScreen = () => getBridge()?.splashScreen?.hide();

function onDeviceReady() {
  console.log('Device is Ready');
  getBridge()?.updates?.notifyReady();
  void lockOrientation();
}

/** Android phones stay upright; tablets turn, and iOS decides for itself. */
async function lockOrientation() {
  const { platform, orientation } = getBridge() ?? {};
  if (platform !== 'android' || getDevice() === 'TABLET') return;
  try {
    await orientation?.lock('portrait');
  } catch {
    console.log("failed to lock android non tablet don't allow rotation");
  }
}

/** The keyboard covers the lower half of the screen, often with the field that is typed into. */
const showFocusedField = () =>
  document.activeElement?.scrollIntoView({ behavior: 'smooth', block: 'nearest' });

function onLogout() {
  console.log('Logout callback');
  clearMainDomain();
}

/** Answers what the device bridge reports from the start of the phone app on. */
export function useInitializeNative() {
  const { checkForUpdate, isUpdating } = useCheckForUpdate();
  useHandleBackButton();
  useBridgeEvent('deviceready', onDeviceReady);
  useBridgeEvent('finishedMainAppInit', hideSplashScreen);
  useBridgeEvent('resume', checkForUpdate);
  useBridgeEvent('logout', onLogout);
  useBridgeEvent('native.keyboardshow', showFocusedField, window);

  /** Whatever keeps the first screen from coming up must not hide behind the splash screen. */
  useEffect(() => {
    if (isNative()) setTimeout(hideSplashScreen, HIDE_SPLASHSCREEN_TIMEOUT);
  }, []);

  return { isUpdating };
}
