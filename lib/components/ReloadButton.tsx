import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { reload } from 'lib/session/reload';
import { FixedColorButton } from './FixedColorButton';

export const ReloadButton = () => (
  <FixedColorButton icon={faRepeat} onClick={reload}>
    Reload
  </FixedColorButton>
);
