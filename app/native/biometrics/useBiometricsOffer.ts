import { ModalType, useModal } from 'app/_components/Modals';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getBridge } from 'lib/bridge';
import { useEffect, useState } from 'react';
import { allowedBiometricTypes } from './useShouldUseBiometrics';

/**
 * Offers the biometric check to a member who has neither taken nor refused it. Gives the kind of check
 * that the device reports; empty until it is known.
 */
export function useBiometricsOffer(memberId?: number) {
  const [, , getStoredValue] = useLocalStorage<string | null>(LocalStorageKey.biometricAuth, null);
  const { openModal } = useModal();
  const [authType, setAuthType] = useState('');

  useEffect(() => {
    if (memberId === undefined) return;
    let isGone = false;
    const offer = (kind: string) => {
      if (isGone) return;
      setAuthType(kind);
      const isOpen = getStoredValue(LocalStorageKey.biometricAuth) === null;
      if (!isOpen || !allowedBiometricTypes.includes(kind)) return;
      openModal(ModalType.biometrics, { noPadding: true, fullScreen: true }, { authType: kind });
    };
    getBridge()
      ?.biometrics?.isAvailable({ allowBackup: true })
      .then(offer, (error) => console.log('Biometrics error', error));
    return () => {
      isGone = true;
    };
  }, [memberId, getStoredValue, openModal]);

  return authType;
}
