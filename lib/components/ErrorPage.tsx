/*
 * Shows an error in place of a whole screen, built from phrases, layout parts and two buttons.
 * `ErrorPage` picks the message, adds the stack trace where allowed, and hides the splash screen
 * once mounted. The buttons do the recovery themselves, so the page holds no state.
 */
import styled from '@emotion/styled';
import { faGhost } from '@fortawesome/free-solid-svg-icons';
import { isDevelopmentHost } from 'lib/developmentHost';
import { usePhrase } from 'lib/phrases/usePhrase';
import { T5 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import { FailureColumn, FailureHeading, WideBanner } from './failureLayout';
import { Glyph } from './Glyph';
import { LoginButton } from './LoginButton';
import { ReloadButton } from './ReloadButton';
import { useHideSplashScreen } from './useHideSplashScreen';

/**
 * A component of its own so that `usePhrase` runs only when no message was given; a hook call
 * can't be made conditional inside `ErrorPage`.
 */
export const BrokenMessage = () => usePhrase('app_broke');

interface ErrorPageProps {
  /**
   * An empty string counts as none, so `BrokenMessage` replaces it.
   */
  message?: string;
  showIcon?: boolean;
  /**
   * Also brings the login button and the phrase between the two.
   */
  showReloadButton?: boolean;
  /** Stack trace, shown only in development. */
  stack?: string;
}

/** Full-screen error with reload and login buttons. Works without theme, settings or session. */
export function ErrorPage({ message, showIcon, showReloadButton, stack }: ErrorPageProps) {
  useHideSplashScreen();
  const orLogIn = usePhrase('log_back_in');
  return (
    <FailureColumn as="main">
      {showIcon && <Ghost icon={faGhost} />}
      <WideBanner>
        <FailureHeading>{message || <BrokenMessage />}</FailureHeading>
        {stack && isDevelopmentHost() && <Stack>{stack}</Stack>}
      </WideBanner>
      {showReloadButton && (
        <>
          <ReloadButton />
          <T5>{orLogIn}</T5>
          <LoginButton />
        </>
      )}
    </FailureColumn>
  );
}

const Ghost = styled(Glyph)`
  margin-bottom: 1rem;
  font-size: 2.5rem;
`;

const Stack = styled.div`
  margin: 0.5rem 1rem 0 0;
  padding: 0.5rem;
  max-height: 7rem;
  overflow-y: auto;
  border-radius: 0.375rem;
  background: ${neutral(50)};
  color: ${neutral(600)};
`;
