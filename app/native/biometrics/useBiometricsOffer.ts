import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getBridge } from 'lib/bridge';
import { useEffect, useState } from 'react';
import { allowedBiometricTypes } from './useShouldUseBiometrics';

/**
 * Offers biometric unlock to a member who has neither accepted nor declined it yet. Returns the
 * biometric type that the device reports, or '' until it is known.
 */
export function useBiometricsOffer(memberId?: number) {
  const [, , getStoredValue] = useLocalStorage<string | null>(LocalStorageKey.biometricAuth, null);
  const { openModal } = useModal();
  const [authType, setAuthType] = useState('');

  useEffect(() => {
    if (memberId === undefined) return;
    let isCancelled = false;
    const offer = (kind: string) => {
      if (isCancelled) return;
      setAuthType(kind);
      const isUndecided = getStoredValue(LocalStorageKey.biometricAuth) === null;
      if (!isUndecided || !allowedBiometricTypes.includes(kind)) return;
      openModal(ModalType.biometrics, { noPadding: true, fullScreen: true }, { authType: kind });
    };
    getBridge()
      ?.biometrics?.isAvailable({ allowBackup: true })
      .then(offer, (error) => console.log('Biometrics error', error));
    return () => {
      isCancelled = true;
    };
  }, [memberId, getStoredValue, openModal]);

  return authType;
}
