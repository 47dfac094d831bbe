import { announced } from 'app/_helpers/announce';
import { Translate } from 'app/_translate';

interface ResultCountProps {
  /** Undefined until the search has been answered. */
  count: number | undefined;
  hasMore: boolean;
}

/**
 * Has screen readers say how many results a search has found, and nothing about later pages. Mount it
 * anew for each search, once that has been answered.
 */
export const ResultCount = ({ count, hasMore }: ResultCountProps) =>
  count ? (
    <span hidden ref={announced}>
      <Translate
        id={hasMore ? 'results_more_than' : 'results_count'}
        extraProps={{ smart_count: count }}
      />
    </span>
  ) : null;
