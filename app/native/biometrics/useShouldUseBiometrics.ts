import { getBridge } from 'lib/bridge';
import { useAppSettings } from 'lib/ui';

/** The kinds of check that the app offers; a device may report others. */
export const allowedBiometricTypes = ['face', 'finger'];

/** Whether members may unlock the app with their face or finger: on iOS, where the organisation wants it. */
export function useShouldUseBiometrics() {
  const { biometrics: setting } = useAppSettings();
  const { platform, biometrics } = getBridge() ?? {};
  const isPossible = platform === 'ios' && Boolean(biometrics);
  return { shouldUseBiometrics: isPossible && Boolean(setting?.enabled) };
}
