import { faRepeat } from '@fortawesome/free-solid-svg-icons';
import { ErrorBanner } from 'lib/components/ErrorBanner';
import { FixedColorButton } from 'lib/components/FixedColorButton';
import { forgetMainDomain } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';

/** Shown when the stored server address leads nowhere: forgetting it lets the client find its own. */
export function ResetCacheScreen() {
  const reset = () => {
    forgetMainDomain();
    reload();
  };
  return (
    <div>
      <ErrorBanner>Unexpected Load Settings error. Please try resetting your cache.</ErrorBanner>
      <FixedColorButton icon={faRepeat} onClick={reset}>
        Reset Cache
      </FixedColorButton>
    </div>
  );
}
