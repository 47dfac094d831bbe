import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslation } from 'app/_translate/TranslationContext';
import { getBridge } from 'lib/bridge';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useBridgeEvent } from '../useBridgeEvent';
import { allowedBiometricTypes, useShouldUseBiometrics } from './useShouldUseBiometrics';

/**
 * Offers biometric unlock to a member who has neither accepted nor declined it yet. Returns the
 * biometric type that the device reports, or '' until it is known.
 */
function useBiometricsOffer(memberId?: number) {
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

/** Whether the last check failed. Not in the component: the sign-out screen replaces the whole app. */
let hasFailed = false;

// Who can't pass the check, perhaps because the phone no longer offers it, signs in by password. They
// must not meet the same check again behind it.
onSessionChange(() => {
  if (hasFailed) window.localStorage.removeItem(LocalStorageKey.biometricAuth);
  hasFailed = false;
});

interface Gate {
  authorized: boolean;
  /** Why the last check failed; shown in the retry dialog. */
  failure?: string;
}

/**
 * Locks the phone app behind a biometric check: on launch, on a change of member and on resume.
 * `authorized` and `retry` are both false while the device's prompt is open.
 */
export function useBiometricsAuth({ user }: { user?: { id: number } | null }) {
  const { shouldUseBiometrics } = useShouldUseBiometrics();
  const memberId = shouldUseBiometrics ? user?.id : undefined;
  const authType = useBiometricsOffer(memberId);
  const [, , getStoredValue] = useLocalStorage(LocalStorageKey.biometricAuth, '');
  const { openModal } = useModal();
  const translate = useLatest(useTranslation().translate);
  const [{ authorized, failure }, setGate] = useState<Gate>({ authorized: true });

  const authorize = useCallback(async () => {
    if (getStoredValue(LocalStorageKey.biometricAuth) !== 'true') return;
    setGate({ authorized: false });
    try {
      await getBridge()?.biometrics?.prompt({
        description: translate.current('biometrics_prompt'),
      });
      hasFailed = false;
      setGate({ authorized: true });
    } catch (error) {
      hasFailed = true;
      const reason = (error as Error).message;
      setGate({ authorized: false, failure: translate.current('biometrics_failed', { reason }) });
    }
  }, [getStoredValue, translate]);

  // A layout effect, so that the app is covered before the first paint.
  useLayoutEffect(() => {
    if (memberId !== undefined) void authorize();
  }, [memberId, authorize]);
  useBridgeEvent('resume', () => {
    // Don't prompt again while a check is pending or the retry dialog is open.
    if (memberId !== undefined && authorized) void authorize();
  });

  const openRetryDialog = useEffectEvent((errorMessage: string) =>
    openModal(
      ModalType.biometricsLogin,
      { noPadding: true, permanent: true, blurBackground: true },
      { errorMessage, authType, authorize },
    ),
  );
  useLayoutEffect(() => {
    if (failure) openRetryDialog(failure);
  }, [failure]);

  return { authorized, retry: Boolean(failure) };
}
