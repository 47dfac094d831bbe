import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { FixedColorButton } from 'lib/components/FixedColorButton';
import { FailureColumn, WideBanner } from 'lib/components/failureLayout';
import { useLiftSplashScreen } from 'lib/components/useLiftSplashScreen';
import { forgetMainDomain } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';

/** Shown when the stored server address leads nowhere: forgetting it lets the client find its own. */
export function ResetCacheScreen() {
  useLiftSplashScreen();
  const reset = () => {
    forgetMainDomain();
    reload();
  };
  return (
    <FailureColumn>
      <WideBanner>Unexpected Load Settings error. Please try resetting your cache.</WideBanner>
      <FixedColorButton icon={faRepeat} onClick={reset}>
        Reset Cache
      </FixedColorButton>
    </FailureColumn>
  );
}
