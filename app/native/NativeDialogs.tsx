import { ModalProvider } from 'app/_components/Modals';
import { useLaunchAddresses } from './useLaunchAddresses';
import { useOnlineOfflineHandler } from './useOnlineOfflineHandler';

function NetworkNotice() {
  useOnlineOfflineHandler();
  return null;
}

function Launches() {
  useLaunchAddresses();
  return null;
}

/** What the phone itself has to say or ask. Each has its own stack and never closes another dialog. */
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
