import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { reload } from 'lib/session/reload';
import { FixedColorButton } from './FixedColorButton';

export const ReloadButton = ({ onClick = reload }: { onClick?: () => void }) => (
  <FixedColorButton icon={faRepeat} onClick={onClick}>
    {usePhrase('reload_app')}
  </FixedColorButton>
);
