import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';

/** What is wrong with the field above. */
export const ErrorLine = styled(ErrorBanner)`
  margin-top: 0.5rem;
  text-align: left;
`;
