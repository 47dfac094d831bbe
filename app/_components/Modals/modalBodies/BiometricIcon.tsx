import { faFingerprint } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { FaceIdIcon } from './FaceIdIcon';

/** The icon for the device's type of biometric check. */
export const BiometricIcon = ({ authType }: { authType: string }) =>
  authType === 'face' ? <FaceIdIcon /> : <Glyph icon={faFingerprint} />;
