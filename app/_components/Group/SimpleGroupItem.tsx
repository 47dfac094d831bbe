/*
 * Draws a group as a list item with its name, its kind and, if given, its role in a room.
 * `SimpleGroupItem` hands its props on to `GroupCard`, which also takes an `aside` within the
 * clickable row and a `footer` below it. Each piece of text is set beside its icon by `GroupLine`.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import type { GroupType } from 'app/types';
import { Icon } from 'lib/components/Icon';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import type { ReactNode } from 'react';
import {
  iconTypeMap,
  type RoomOwnership,
  roomOwnershipIconMap,
  roomOwnershipLanguageMap,
  typeMap,
} from './groupMaps';

export interface SimpleGroupItemProps {
  /**
   * Without a `type`, the kind's line gets neither icon nor phrase.
   */
  group: { id: number; name: string; type?: GroupType | null };
  roomOwnership?: RoomOwnership;
  /**
   * Makes the name a button even if there is no `onClick`.
   */
  clickable?: boolean;
  /**
   * Gets the group's id on a click anywhere in the row, `aside` included, unless something inside
   * stops the event.
   */
  onClick?: (id: number) => void;
  /** Whether what a click on the name opens and closes is open. */
  isOpen?: boolean;
}

/** A group's name and kind, and its role if the card stands for a link to a room. */
export const SimpleGroupItem = (props: SimpleGroupItemProps) => <GroupCard {...props} />;

/**
 * The title button has no handler of its own: pressing it, by mouse or keyboard, makes a click
 * that bubbles up to the row. The footer lies outside the row, so clicks there don't call
 * `onClick`.
 */
export function GroupCard({
  group: { id, name, type },
  roomOwnership,
  clickable = false,
  onClick,
  isOpen,
  aside,
  footer,
}: SimpleGroupItemProps & { aside?: ReactNode; footer?: ReactNode }) {
  const title = `${name} (ID:${id})`;
  const kind = type && typeMap[type];
  return (
    <ListItem border clickable={clickable}>
      <Row onClick={() => onClick?.(id)} style={{ cursor: onClick && 'pointer' }}>
        <Summary>
          <GroupLine icon={faUsers}>
            {onClick || clickable ? (
              <Title type="button" aria-expanded={isOpen}>
                {title}
              </Title>
            ) : (
              title
            )}
          </GroupLine>
          <Accented>
            <GroupLine icon={type && iconTypeMap[type]}>
              {kind && <Translate id={kind} />}
            </GroupLine>
            {roomOwnership && (
              <GroupLine icon={roomOwnershipIconMap[roomOwnership]}>
                <Translate id={roomOwnershipLanguageMap[roomOwnership]} />
              </GroupLine>
            )}
          </Accented>
        </Summary>
        {aside}
      </Row>
      {footer}
    </ListItem>
  );
}

export const GroupLine = ({
  icon,
  children,
}: {
  icon?: StyledIcon | null;
  children: ReactNode;
}) => (
  <Line>
    <SmallIcon icon={icon} size={1.5} />
    <T6>{children}</T6>
  </Line>
);

/**
 * Wraps, so that `aside` drops below the summary when the card is narrow.
 */
const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem 1rem;
  padding: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;

/**
 * Without `min-width: 0` and breaks anywhere, a long unbroken name could push the row wider than
 * its card.
 */
const Summary = styled.div`
  flex: 1 1 10rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const Accented = styled.div`
  color: ${brandTextColor('primary')};
`;

const Line = styled.div`
  display: flex;
  align-items: center;
  gap: 0.375rem;
`;

const SmallIcon = styled(Icon)`
  font-size: 0.875rem;
`;

/**
 * A real button, for focus and `aria-expanded`, styled to look like the plain title.
 */
const Title = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font: inherit;
  text-align: left;
  cursor: pointer;
`;
