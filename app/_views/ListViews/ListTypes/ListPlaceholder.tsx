import { type PhraseId, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { PostPlaceholder } from '../ListItems/Base/PostPlaceholder/PostPlaceholder';

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh'];

/** The skeleton shown until a list's first page has loaded. */
export const ListPlaceholder = ({ labelId }: { labelId: PhraseId }) => (
  <Rows role="status" aria-label={useTranslate({ id: labelId })}>
    {ROWS.map((row) => (
      <PostPlaceholder key={row} />
    ))}
  </Rows>
);

/** The padding reserves space for `UpdatedListLabel`. */
const Rows = styled.div`
  padding-top: 1.5rem;
`;
