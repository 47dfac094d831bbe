import styled from '@emotion/styled';
import { faGhost, faRepeat, faSignIn } from '@fortawesome/free-solid-svg-icons';
import { reload } from 'lib/session/reload';
import { ErrorBanner } from './ErrorBanner';
import { FixedColorButton } from './FixedColorButton';
import { Glyph } from './Glyph';

export const DEFAULT_MESSAGE = 'Aw snap! Something went wrong. Contact Support if error persists.';

interface ErrorPageProps {
  message?: string;
  showIcon?: boolean;
  showReloadButton?: boolean;
  stack?: string;
}

/** A whole screen's failure, with the two ways out. */
export function ErrorPage({ message, showIcon, showReloadButton }: ErrorPageProps) {
  return (
    <Column>
      {showIcon && <Glyph icon={faGhost} />}
      <ErrorBanner>{message || DEFAULT_MESSAGE}</ErrorBanner>
      {showReloadButton && (
        <>
          <FixedColorButton icon={faRepeat} onClick={reload}>
            Reload
          </FixedColorButton>
          <b>or log back in</b>
          <FixedColorButton icon={faSignIn} onClick={() => window.location.assign('/logout')}>
            Login
          </FixedColorButton>
        </>
      )}
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  margin: 0 auto;
  padding-top: 1rem;
  width: 26rem;
  max-width: calc(100vw - 1rem);
`;
