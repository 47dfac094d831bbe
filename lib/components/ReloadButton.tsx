import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { reload } from 'lib/session/reload';
import { FixedColorButton } from './FixedColorButton';

export const ReloadButton = () => (
  <FixedColorButton icon={faRepeat} onClick={reload}>
    {usePhrase('reload_app')}
  </FixedColorButton>
);
