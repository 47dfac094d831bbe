import { ModalProvider } from '../_components/Modals/ModalProvider';
import { useLaunchUrls } from './useLaunchUrls';
import { useOnlineOfflineHandler } from './useOnlineOfflineHandler';

function NetworkNotice() {
  useOnlineOfflineHandler();
  return null;
}

function Launches() {
  useLaunchUrls();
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
