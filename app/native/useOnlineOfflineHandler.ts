import { useTranslate } from 'app/_translate';
import { useEffect, useState } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';
import { faSignalSlash } from './faSignalSlash';
import { useBridgeEvent } from './useBridgeEvent';

/**
 * Shows a blocking dialog while the phone is offline. It closes the topmost dialog on reconnect,
 * so it needs its own ModalProvider.
 */
export function useOnlineOfflineHandler() {
  const [isOffline, setOffline] = useState(false);
  const { openModal, closeModal } = useModal();
  const message = useTranslate({ id: 'offline_message' });
  useBridgeEvent('offline', () => setOffline(true));
  useBridgeEvent('online', () => setOffline(false));

  useEffect(() => {
    if (!isOffline) return;
    openModal(
      ModalType.information,
      { permanent: true },
      { paragraphs: [message], hideShowButton: true, leftIcon: faSignalSlash },
    );
    return closeModal;
  }, [isOffline, message, openModal, closeModal]);
}
