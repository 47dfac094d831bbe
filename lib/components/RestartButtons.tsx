import { faRepeat, faSignIn } from '@fortawesome/free-solid-svg-icons';
import { isNative } from 'lib/bridge';
import { clearAllAuthCookies } from 'lib/session/keys';
import { reload } from 'lib/session/reload';
import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { FixedColorButton } from './FixedColorButton';

export const ReloadButton = () => (
  <FixedColorButton icon={faRepeat} onClick={reload}>
    Reload
  </FixedColorButton>
);

/**
 * Goes to the sign-in screen via `/logout`. That route is unreachable in the phone app (which can't
 * load a page by path) and when the settings failed to load, so in those cases the session is
 * cleared here.
 */
export function LoginButton() {
  const hasSettings = useContext(SettingsContext) !== null;
  const logIn = () => {
    if (isNative() || !hasSettings) clearAllAuthCookies();
    if (isNative()) reload();
    else window.location.assign('/logout');
  };
  return (
    <FixedColorButton icon={faSignIn} onClick={logIn}>
      Login
    </FixedColorButton>
  );
}
