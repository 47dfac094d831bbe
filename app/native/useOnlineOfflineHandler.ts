import { ModalType, useModal } from 'app/_components/Modals';
import { useTranslate } from 'app/_translate';
import { useEffect, useState } from 'react';
import { faSignalSlash } from './faSignalSlash';
import { useBridgeEvent } from './useBridgeEvent';

/**
 * Covers the app with a notice while the phone has no network. It closes the top dialog of its stack,
 * so it needs a stack of its own.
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
