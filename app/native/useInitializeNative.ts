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
  disableZoom();
  void lockOrientation();
}

/** Members expect an app to stand still under two fingers. Browsers zoom, as on any other page. */
function disableZoom() {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (viewport) viewport.content += ',maximum-scale=1,user-scalable=0';
}

/** Locks Android phones to portrait. Tablets may rotate, and iOS handles this itself. */
async function lockOrientation() {
  const { platform, orientation } = getBridge() ?? {};
  if (platform !== 'android' || getDevice() === 'TABLET') return;
  try {
    await orientation?.lock('portrait');
  } catch {
    console.log("failed to lock android non tablet don't allow rotation");
  }
}

/** The on-screen keyboard often covers the focused field. */
const showFocusedField = () =>
  document.activeElement?.scrollIntoView({ behavior: 'smooth', block: 'nearest' });

function onLogout() {
  console.log('Logout callback');
  clearMainDomain();
}

/** Subscribes to the device bridge's lifecycle events. */
export function useInitializeNative() {
  const { checkForUpdate, isUpdating } = useCheckForUpdate();
  useHandleBackButton();
  useBridgeEvent('deviceready', onDeviceReady);
  useBridgeEvent('finishedMainAppInit', hideSplashScreen);
  useBridgeEvent('resume', checkForUpdate);
  useBridgeEvent('logout', onLogout);
  useBridgeEvent('native.keyboardshow', showFocusedField, window);

  /** If the app never mounts, hide the splash screen anyway so that the error is visible. */
  useEffect(() => {
    if (isNative()) setTimeout(hideSplashScreen, HIDE_SPLASHSCREEN_TIMEOUT);
  }, []);

  return { isUpdating };
}
