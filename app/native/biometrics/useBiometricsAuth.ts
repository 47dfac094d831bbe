import { ModalType, useModal } from 'app/_components/Modals';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getBridge } from 'lib/bridge';
import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useBridgeEvent } from '../useBridgeEvent';
import { useBiometricsOffer } from './useBiometricsOffer';
import { useShouldUseBiometrics } from './useShouldUseBiometrics';

interface Gate {
  authorized: boolean;
  /** Why the last check failed; a dialog asks what to do. */
  failure?: string;
}

/**
 * Locks the phone app behind the member's face or finger: at the start, for each new member and at each
 * return to the app. Neither `authorized` nor `retry` holds while the device asks.
 */
export function useBiometricsAuth({ user }: { user?: { id: number } | null }) {
  const { shouldUseBiometrics } = useShouldUseBiometrics();
  const memberId = shouldUseBiometrics ? user?.id : undefined;
  const authType = useBiometricsOffer(memberId);
  const [, , getStoredValue] = useLocalStorage(LocalStorageKey.biometricAuth, '');
  const { openModal } = useModal();
  const [{ authorized, failure }, setGate] = useState<Gate>({ authorized: true });

  const authorize = useCallback(async () => {
    if (getStoredValue(LocalStorageKey.biometricAuth) !== 'true') return;
    setGate({ authorized: false });
    try {
      await getBridge()?.biometrics?.prompt({ description: 'Please authorize for access.' });
      setGate({ authorized: true });
    } catch (error) {
      const { message } = error as Error;
      setGate({ authorized: false, failure: `Biometric authentication failed: "${message}"` });
    }
  }, [getStoredValue]);

  // In a layout effect the app is covered before anybody sees it.
  useLayoutEffect(() => {
    if (memberId !== undefined) void authorize();
  }, [memberId, authorize]);
  useBridgeEvent('resume', () => {
    // A check that still runs, or one that failed, is answered where it asks.
    if (memberId !== undefined && authorized) void authorize();
  });

  const askWhatToDo = useEffectEvent((errorMessage: string) =>
    openModal(
      ModalType.biometricsLogin,
      { noPadding: true, permanent: true, blurBackground: true },
      { errorMessage, authType, authorize },
    ),
  );
  useLayoutEffect(() => {
    if (failure) askWhatToDo(failure);
  }, [failure]);

  return { authorized, retry: Boolean(failure) };
}
