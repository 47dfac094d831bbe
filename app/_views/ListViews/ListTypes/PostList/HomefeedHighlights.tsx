import { Translate } from 'app/_translate';
import { ListItem } from 'app/navigation/SplitPane';
import { styled, T7 } from 'lib/styling';
import { HighlightBase, type HighlightType } from '../../ListItems/Base/HighlightBase';

interface Highlight {
  label: string;
  value?: number | string | null;
  href: string;
}

export type Highlights = Partial<Record<HighlightType, Highlight>>;

/** Links to the member's pending items: tasks, trainings, mentions. */
export function HomefeedHighlights({ highlights }: { highlights: Highlights }) {
  const entries = Object.entries(highlights) as [HighlightType, Highlight][];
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
