import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { FixedColorButton } from './FixedColorButton';
import { FailureColumn, WideBanner } from './failureLayout';
import { ReloadButton } from './ReloadButton';
import { useHideSplashScreen } from './useHideSplashScreen';

const TRY_AGAIN = 'Try again';

export interface MissingScriptProps {
  /** A deployment has removed the script, so that trying again can't help. */
  needsReload: boolean;
  /** Never rejects. */
  retry: () => Promise<void>;
}

/** Replaces a component whose code could not be loaded. Works without settings too. */
export function MissingScript({
  needsReload,
  retry,
  onReload,
}: MissingScriptProps & { onReload?: () => void }) {
  useHideSplashScreen();
  const settings = useContext(SettingsContext)?.settings;
  const message = usePhrase(needsReload ? 'script_missing' : 'script_unreachable');
  return (
    <FailureColumn>
      <WideBanner>{message}</WideBanner>
      {needsReload ? (
        <ReloadButton onClick={onReload} />
      ) : (
        <FixedColorButton icon={faRepeat} onClick={() => void retry()}>
          {settings?.languageMap.try_again ?? TRY_AGAIN}
        </FixedColorButton>
      )}
    </FailureColumn>
  );
}
