/*
 * Offers a way out of a wrong server URL: one button forgets the stored value and restarts the
 * client, which then works out its server afresh.
 */
import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { FixedColorButton } from 'lib/components/FixedColorButton';
import { FailureColumn, FailureHeading, WideBanner } from 'lib/components/failureLayout';
import { useHideSplashScreen } from 'lib/components/useHideSplashScreen';
import { usePhrase } from 'lib/phrases/usePhrase';
import { forgetMainDomain } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';

/** Shown when the stored server URL returns 404. Clearing it restores the default server. */
export function ResetCacheScreen() {
  useHideSplashScreen();
  const reset = () => {
    // Must come before the reload. `clearMainDomain` would not do, since it leaves the URL stored
    // in a plain browser.
    forgetMainDomain();
    reload();
  };
  return (
    <FailureColumn as="main">
      <WideBanner>
        <FailureHeading>{usePhrase('settings_need_reset')}</FailureHeading>
      </WideBanner>
      <FixedColorButton icon={faRepeat} onClick={reset}>
        {usePhrase('settings_reset_cache')}
      </FixedColorButton>
    </FailureColumn>
  );
}
