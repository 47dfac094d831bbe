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

export const WideBanner = styled(ErrorBanner)`
  margin: 0;
  width: 26rem;
`;
