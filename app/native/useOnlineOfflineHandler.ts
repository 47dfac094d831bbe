import { faSignal, faSlash, type IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useEffect, useState } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';
import { useBridgeEvent } from './useBridgeEvent';

const [width, height, , , slash] = faSlash.icon;

/** A crossed-out signal, which the free set lacks. */
const faSignalSlash: IconDefinition = {
  ...faSignal,
  icon: [width, height, [], '', [faSignal.icon[4], slash].flat()],
};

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
