/*
 * Adds member, room and plugin counts and an optional remove button to a group's card. Both go
 * into one `aside` element, which `GroupCard` places inside its clickable row.
 */
import { faCopy } from '@fortawesome/free-regular-svg-icons';
import { faPlug, faUsers } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { RemoveButton } from './RemoveButton';
import { GroupCard, GroupLine, type SimpleGroupItemProps } from './SimpleGroupItem';

/**
 * In display order. `as const` keeps the field names literal, so that the props below can demand a
 * number for each of them.
 */
const COUNTS = [
  { field: 'memberCount', icon: faUsers, labelId: 'smart_members' },
  { field: 'roomCount', icon: faCopy, labelId: 'smart_rooms' },
  { field: 'pluginCount', icon: faPlug, labelId: 'smart_plugins' },
] as const;

interface GroupItemProps extends SimpleGroupItemProps {
  group: SimpleGroupItemProps['group'] & Record<(typeof COUNTS)[number]['field'], number>;
  hideCounts?: boolean;
  /**
   * Not picked out in `GroupItem`, so it reaches `GroupCard` with the other card props.
   */
  footer?: ReactNode;
  showRemoveButton?: boolean;
  onRemoveClick?: (id: number) => void;
  removeLoading?: boolean;
}

/** A group's card with its counts, and optionally a remove button and a footer. */
export function GroupItem({
  hideCounts = false,
  showRemoveButton = false,
  onRemoveClick,
  removeLoading = false,
  ...card
}: GroupItemProps) {
  const { group } = card;
  // Without the button the counts stack as lines of a plain block; with it, counts and button
  // share one row that wraps.
  const Aside = showRemoveButton ? InRow : 'div';
  const aside = (
    <Aside>
      {!hideCounts &&
        COUNTS.map(({ field, icon, labelId }) => (
          <GroupLine key={field} icon={icon}>
            <Translate id={labelId} extraProps={{ smart_count: group[field] }} />
          </GroupLine>
        ))}
      {showRemoveButton && (
        <RemoveButton
          name={group.name}
          loading={removeLoading}
          onClick={() => onRemoveClick?.(group.id)}
        />
      )}
    </Aside>
  );
  return <GroupCard {...card} aside={aside} />;
}

const InRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
`;
