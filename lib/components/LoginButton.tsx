import { faSignIn } from '@fortawesome/free-solid-svg-icons';
import { isNative } from 'lib/bridge';
import { usePhrase } from 'lib/phrases/usePhrase';
import { clearAllAuthCookies, isLoggedIn } from 'lib/session/keys';
import { reload } from 'lib/session/reload';
import { abandonServerSession, announceSignOut } from 'lib/session/signOutAcrossTabs';
import { FixedColorButton } from './FixedColorButton';

/** Signs out by itself: after a crash, the app's own sign-out screen may be just as broken. */
function logIn() {
  if (isLoggedIn()) {
    abandonServerSession();
    announceSignOut();
  }
  clearAllAuthCookies();
  if (isNative()) reload();
  else window.location.assign('/logout');
}

export const LoginButton = () => (
  <FixedColorButton icon={faSignIn} onClick={logIn}>
    {usePhrase('log_in_again')}
  </FixedColorButton>
);
