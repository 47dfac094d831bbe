import { Translate } from 'app/_translate';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import type { Highlight } from 'app/vantor/hooks/posts/query/usePostList';
import { styled, T7 } from 'lib/styling';
import { HighlightBase } from '../../ListItems/Base/HighlightBase';

interface HighlightsProps {
  /** By type. */
  highlights: Record<string, Highlight>;
}

/** Links to the member's pending items: tasks, trainings, mentions. */
export function HomefeedHighlights({ highlights }: HighlightsProps) {
  const entries = Object.entries(highlights);
  if (!entries.length) return null;
  return (
    <>
      <Heading>
        <Translate id="highlights" />
      </Heading>
      <Strip>
        {entries.map(([type, highlight]) => (
          <ListItem key={type}>
            <HighlightBase type={type} {...highlight} />
          </ListItem>
        ))}
      </Strip>
    </>
  );
}

const Heading = styled(T7)`
  display: block;
  margin-bottom: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;

/** Side by side where they fit, so that the first posts are in view below them. */
const Strip = styled.div`
  display: flex;
  flex-wrap: wrap;
  column-gap: 0.5rem;
  > * {
    flex: 1 1 auto;
  }
`;
