import { getBridge } from 'lib/bridge';
import { useAppSettings } from 'lib/ui';

/** The biometric types that the app supports; a device may report others. */
export const allowedBiometricTypes = ['face', 'finger'];

/** Whether biometric unlock is available: on iOS, if the organisation has enabled it. */
export function useShouldUseBiometrics() {
  const { biometrics: setting } = useAppSettings();
  const { platform, biometrics } = getBridge() ?? {};
  const isPossible = platform === 'ios' && Boolean(biometrics);
  return { shouldUseBiometrics: isPossible && Boolean(setting?.enabled) };
}
