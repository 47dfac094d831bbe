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
 * Leads to the sign-in screens by way of the sign-out screen. That one is out of reach in the phone
 * app, which has no page of its own for an address, and while the settings can't be loaded: there the
 * session is dropped here.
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
