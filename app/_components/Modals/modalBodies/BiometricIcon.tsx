import { faFingerprint } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { FaceIdIcon } from './FaceIdIcon';

/** Pictures the kind of check that the device offers. */
export const BiometricIcon = ({ authType }: { authType: string }) =>
  authType === 'face' ? <FaceIdIcon /> : <Glyph icon={faFingerprint} />;
