import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { PostPlaceholder } from '../ListItems/Base/PostPlaceholder';

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh'];

/** A list's shape until its first page is there. */
export const ListPlaceholder = ({ labelId }: { labelId: string }) => (
  <Rows role="status" aria-label={useTranslate({ id: labelId })}>
    {ROWS.map((row) => (
      <PostPlaceholder key={row} />
    ))}
  </Rows>
);

/** Above the first row there will be the line that tells the list's age. */
const Rows = styled.div`
  padding-top: 1.5rem;
`;
