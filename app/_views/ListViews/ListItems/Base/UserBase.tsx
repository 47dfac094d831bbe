/*
 * Lays out a member's avatar beside a section label, a name, optional actions and a bottom line
 * with e-mail address and badge. The row sets the colour variables for its selected state, and the
 * texts inside read them, so they must stay within it.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { styled, T4, T7 } from 'lib/styling';
import type { ReactNode } from 'react';
import { type RowState, rowColor, rowColors, withoutState } from './rowColors';

interface UserBaseProps extends Pick<RowState, 'selected'> {
  userAvatar?: ReactNode;
  sectionLabel?: string;
  title?: ReactNode;
  email?: string;
  badge?: ReactNode;
  extraActions?: ReactNode;
}

/** The row of a member. Administrators can hide the e-mail address. */
export const UserBase = ({
  userAvatar,
  sectionLabel = '',
  title = '',
  email = '',
  badge,
  selected = false,
  extraActions,
}: UserBaseProps) => (
  <Row selected={selected}>
    {userAvatar}
    <Lines>
      <Line>{sectionLabel}</Line>
      <Title selected={selected}>{title}</Title>
      {extraActions}
      <BottomLine>
        <Address>
          <ShowHideWrapper id="user-card-email">
            <Line>{email}</Line>
          </ShowHideWrapper>
        </Address>
        {badge}
      </BottomLine>
    </Lines>
  </Row>
);

const Row = styled('div', withoutState)<RowState>`
  ${rowColors}
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 0.625rem;
`;

/**
 * Without the zero minimum width, a flex item refuses to shrink below its content, and a long
 * label or address would widen the row instead of ending in an ellipsis.
 */
const Lines = styled.div`
  flex: 1;
  min-width: 0;
`;

const Line = styled(T7)`
  display: block;
  overflow: hidden;
  color: ${rowColor('quiet')};
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * This row passes no read state, for which the palette would choose the accented title of unread
 * items. An unselected name therefore takes a neutral colour directly.
 */
const Title = styled(T4, withoutState)<RowState>`
  display: block;
  /* Leaves the corner to the extra actions. */
  padding-right: 2.25rem;
  overflow-wrap: anywhere;
  color: ${({ theme, selected }) => (selected ? rowColor('title') : theme.color.neutral[600])};
`;

const BottomLine = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
`;

const Address = styled.div`
  flex: 1;
  min-width: 0;
`;
