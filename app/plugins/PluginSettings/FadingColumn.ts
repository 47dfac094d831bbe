import { frameFadeIn } from 'app/navigation/frameFadeIn';
import { styled } from 'lib/styling';

/** A column of fields that fades in on mount. */
export const FadingColumn = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  ${frameFadeIn(350)}
`;
