/*
 * Button that runs `reloadSafely` when clicked, with its label from `usePhrase` and its look from
 * `FixedColorButton`.
 */
import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { reloadSafely } from 'lib/session/reloadSafely';
import { FixedColorButton } from './FixedColorButton';

export const ReloadButton = () => (
  <FixedColorButton icon={faRepeat} onClick={reloadSafely}>
    {usePhrase('reload_app')}
  </FixedColorButton>
);
