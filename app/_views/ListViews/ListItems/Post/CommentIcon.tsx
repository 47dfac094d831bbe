import { faComment } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T7 } from 'lib/styling';
import { type RowState, rowColor, withoutState } from '../Base/rowColors';

/** The bubble has room for three digits. */
const MOST_SHOWN = 999;

interface CommentIconProps {
  commentCount: number;
  isRead: boolean;
  selected?: boolean;
}

/** How many comments a post has, in a bubble. */
export function CommentIcon({ commentCount, isRead, selected = false }: CommentIconProps) {
  const label = useTranslate({ id: 'comments_count', extraProps: { smart_count: commentCount } });
  if (!commentCount) return null;
  return (
    <Bubble role="img" aria-label={label} isBold={!isRead && !selected}>
      <Glyph icon={faComment} />
      <Count aria-hidden selected={selected}>
        {commentCount > MOST_SHOWN ? <Narrow>{MOST_SHOWN}+</Narrow> : commentCount}
      </Count>
    </Bubble>
  );
}

const Bubble = styled('span', { shouldForwardProp: (name) => name !== 'isBold' })<{
  isBold: boolean;
}>`
  display: grid;
  place-items: center;
  flex: none;
  margin-left: auto;
  color: ${({ theme, isBold }) => (isBold ? theme.color.neutral[600] : rowColor('quiet'))};
  font-size: 1.5rem;
  > * {
    grid-area: 1 / 1;
  }
`;

const Narrow = styled.span`
  font-size: 0.5625rem;
  letter-spacing: -0.025em;
`;

const Count = styled(T7, withoutState)<RowState>`
  margin-bottom: 0.125rem;
  color: ${({ theme, selected }) => (selected ? rowColor('cover') : theme.color.white)};
  font-size: 0.6875rem;
`;
