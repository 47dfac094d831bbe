/*
 * Draws a white card with an empty cover box and three bars in place of a post that is still
 * loading.
 */
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { CoverBox } from '../CoverBox';

/** The loading skeleton of a post's row. */
export const PostPlaceholder = () => (
  <Card>
    <CoverBox />
    <Lines>
      <Skeleton height="0.75rem" />
      <Skeleton width="90%" />
      <Skeleton width="8rem" height="0.75rem" />
    </Lines>
  </Card>
);

/**
 * Gap and padding equal those of the row in PostBase, so cover and lines start at the same
 * offsets.
 */
const Card = styled.div`
  display: flex;
  gap: 0.75rem;
  box-sizing: border-box;
  margin-bottom: 0.5rem;
  padding: 0.625rem;
  min-height: 5.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Lines = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  justify-content: space-between;
  padding: 0.125rem 0;
`;
