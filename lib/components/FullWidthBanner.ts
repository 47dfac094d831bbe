import { styled } from 'lib/styling';
import { ErrorBanner } from './ErrorBanner';

/** An error message that fills the width of a form, and takes the height that it needs. */
export const FullWidthBanner = styled(ErrorBanner)`
  margin: 0;
  max-width: none;
  max-height: none;
`;
