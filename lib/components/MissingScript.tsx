import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { FixedColorButton } from './FixedColorButton';
import { FailureColumn, WideBanner } from './failureLayout';
import { ReloadButton } from './ReloadButton';
import { useHideSplashScreen } from './useHideSplashScreen';

const GONE = 'This could not be loaded. The app may have been updated: please reload it.';
const UNREACHABLE = 'This could not be loaded. Please check your connection.';
const TRY_AGAIN = 'Try again';

export interface MissingScriptProps {
  /** A deployment has removed the script, so that trying again can't help. */
  needsReload: boolean;
  /** Never rejects. */
  retry: () => Promise<void>;
}

/** Replaces a component whose code could not be loaded. Works without settings too. */
export function MissingScript({ needsReload, retry }: MissingScriptProps) {
  useHideSplashScreen();
  const phrases = useContext(SettingsContext)?.settings.languageMap;
  return (
    <FailureColumn>
      <WideBanner>
        {needsReload
          ? (phrases?.script_missing ?? GONE)
          : (phrases?.script_unreachable ?? UNREACHABLE)}
      </WideBanner>
      {needsReload ? (
        <ReloadButton />
      ) : (
        <FixedColorButton icon={faRepeat} onClick={() => void retry()}>
          {phrases?.try_again ?? TRY_AGAIN}
        </FixedColorButton>
      )}
    </FailureColumn>
  );
}
