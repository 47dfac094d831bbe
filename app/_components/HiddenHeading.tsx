import { styled } from 'lib/styling';
import { visuallyHidden } from './visuallyHidden';

/** A page's heading, for screen readers only. */
export const HiddenHeading = styled.h1`
  ${visuallyHidden}
`;
