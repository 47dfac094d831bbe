import styled from '@emotion/styled';
import { ErrorBanner } from './ErrorBanner';

/** Layout for errors that replace a whole screen. */
export const FailureColumn = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  margin: 0 auto;
  padding: 1rem 0;
  width: 26rem;
  max-width: min(100%, 100vw - 1rem);
`;

/** For the message of an error that is all there is on the page. */
export const FailureHeading = styled.h1`
  margin: 0;
  font: inherit;
`;

export const WideBanner = styled(ErrorBanner)`
  margin: 0;
  width: 26rem;
`;
