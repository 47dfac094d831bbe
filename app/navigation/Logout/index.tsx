import { ModalType, useModal } from 'app/_components/Modals';
import { useLogout } from 'app/vantor/hooks/session/useLogout';
import { isNative } from 'lib/bridge';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useEffect, useEffectEvent, useState } from 'react';

/** Signs the member out and, in a browser, offers to do the same at the identity provider. */
export default function Logout() {
  const { setLoggedIn, logoutUrl, setLogoutUrl, error } = useLogout();
  const [shouldSignOutSSO, setShouldSignOutSSO] = useState(false);
  const { openModal } = useModal();

  const promptProviderLogout = useEffectEvent(() =>
    openModal(
      ModalType.confirmAction,
      { permanent: true },
      {
        message: 'Do you want to sign out off your Authentication Provider ?',
        confirmButtonText: 'Sign out Authenticator',
        confirmAction: () => setShouldSignOutSSO(true),
        cancelButtonText: 'No, just this application',
        cancelAction: () => {
          setLogoutUrl('');
          setLoggedIn(false);
        },
      },
    ),
  );
  useEffect(() => {
    if (logoutUrl && !isNative()) promptProviderLogout();
  }, [logoutUrl]);

  return (
    <Screen>
      {error ? (
        <ErrorBanner>{error.message}</ErrorBanner>
      ) : (
        <Spinner isRelative size={40} text="Signing out..." />
      )}
      {logoutUrl && shouldSignOutSSO && (
        <HiddenFrame
          title="Sign out Authenticator"
          src={logoutUrl}
          onLoad={() => setLoggedIn(false)}
        />
      )}
    </Screen>
  );
}

const Screen = styled.main`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const HiddenFrame = styled.iframe`
  width: 0;
  height: 0;
  border: 0;
`;
