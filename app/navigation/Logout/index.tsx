/*
 * Shows a spinner while the member is signed out, or the error with buttons to retry or go home.
 * In a browser, a `logoutUrl` raises a question about the identity provider. Both answers end in
 * `setLoggedIn(false)`: at once when declined, or after a hidden frame has loaded the provider's
 * URL when accepted.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLogout } from 'app/vantor/hooks/session/useLogout';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { isNative } from 'lib/bridge';
import { Button } from 'lib/components/Button';
import { FailureColumn, WideBanner } from 'lib/components/failureLayout';
import { Spinner } from 'lib/components/Spinner';
import { styled, T3 } from 'lib/styling';
import { useEffect, useEffectEvent, useState } from 'react';
import { routes } from '../routes';

/** Signs the member out and, in a browser, offers to do the same at the identity provider. */
export default function Logout() {
  const { setLoggedIn, logoutUrl, setLogoutUrl, error, retry } = useLogout();
  const [shouldSignOutSSO, setShouldSignOutSSO] = useState(false);
  const errorText = useErrorText();
  const { openModal } = useModal();
  const { translate } = useTranslation();

  // An effect event reads the current `translate` and `openModal` without being a dependency, so a
  // change in either does not open the dialog a second time.
  const promptProviderLogout = useEffectEvent(() =>
    openModal(
      ModalType.confirmAction,
      { permanent: true },
      {
        message: translate('sign_out_provider_question'),
        confirmButtonText: translate('sign_out_provider'),
        // Only renders the frame. The login state changes in the frame's `onLoad`, because
        // changing it here could unmount the frame before the provider has answered.
        confirmAction: () => setShouldSignOutSSO(true),
        cancelButtonText: translate('sign_out_app_only'),
        // Clearing the URL makes the effect below run again with an empty value, which opens
        // nothing.
        cancelAction: () => {
          setLogoutUrl('');
          setLoggedIn(false);
        },
      },
    ),
  );
  useEffect(() => {
    // Inside the phone app the question is skipped, so `shouldSignOutSSO` stays false and the
    // frame is not rendered.
    if (logoutUrl && !isNative()) promptProviderLogout();
  }, [logoutUrl]);

  return (
    <Screen>
      {error ? (
        <FailureColumn>
          <Title as="h1">
            <Translate id="sign_out" />
          </Title>
          <WideBanner>
            <Translate id="sign_out_failed" /> {errorText(error)}
          </WideBanner>
          <Choices>
            <Button center onClick={retry} text={<Translate id="try_again" />} />
            <Button
              center
              secondary
              onClick={() => history.replace(routes.home)}
              text={<Translate id="dismiss" />}
            />
          </Choices>
        </FailureColumn>
      ) : (
        <Spinner isRelative size={40} text={translate('signing_out_now')} />
      )}
      {logoutUrl && shouldSignOutSSO && (
        <HiddenFrame
          title={translate('sign_out_provider')}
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

const Title = styled(T3)`
  margin: 0 0 1rem;
`;

const Choices = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-top: 1rem;
  width: calc(100% - 1rem);
`;

/**
 * Takes no room on screen; the frame is there for its request and its load event.
 */
const HiddenFrame = styled.iframe`
  width: 0;
  height: 0;
  border: 0;
`;
