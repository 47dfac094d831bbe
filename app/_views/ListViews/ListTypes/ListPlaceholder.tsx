import { useTranslate } from 'app/_translate';
import { PostPlaceholder } from '../ListItems/Base/PostPlaceholder';

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh'];

/** A list's shape until its first page is there. */
export const ListPlaceholder = ({ labelId }: { labelId: string }) => (
  <div role="status" aria-label={useTranslate({ id: labelId })}>
    {ROWS.map((row) => (
      <PostPlaceholder key={row} />
    ))}
  </div>
);
