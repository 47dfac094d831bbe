import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { FixedColorButton } from './FixedColorButton';
import { FailureColumn, FailureHeading, WideBanner } from './failureLayout';
import { ReloadButton } from './ReloadButton';
import { useHideSplashScreen } from './useHideSplashScreen';

const TRY_AGAIN = 'Try again';

export interface MissingScriptProps {
  /**
   * "gone" if a deployment has removed the script, and "late" while it is on its way. Trying again
   * can't help then: browsers don't ask twice.
   */
  problem: 'gone' | 'late' | 'unreachable';
  /** Never rejects. */
  retry: () => Promise<void>;
}

const MESSAGES = {
  gone: 'script_missing',
  late: 'script_late',
  unreachable: 'script_unreachable',
} as const;

/** Replaces a component whose code could not be loaded. Works without settings too. */
export function MissingScript({
  problem,
  retry,
  isPage = false,
}: MissingScriptProps & {
  /** There is nothing else on the page. */
  isPage?: boolean;
}) {
  useHideSplashScreen();
  const settings = useContext(SettingsContext)?.settings;
  const message = usePhrase(MESSAGES[problem]);
  return (
    <FailureColumn as={isPage ? 'main' : undefined}>
      <WideBanner>{isPage ? <FailureHeading>{message}</FailureHeading> : message}</WideBanner>
      {problem === 'unreachable' ? (
        <FixedColorButton icon={faRepeat} onClick={() => void retry()}>
          {settings?.languageMap.try_again ?? TRY_AGAIN}
        </FixedColorButton>
      ) : (
        <ReloadButton />
      )}
    </FailureColumn>
  );
}
