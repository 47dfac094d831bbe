import { faCopy } from '@fortawesome/free-regular-svg-icons';
import { faPlug, faSpinner, faTrash, faUsers } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { MouseEvent, ReactNode } from 'react';
import { GroupCard, GroupLine, type SimpleGroupItemProps } from './SimpleGroupItem';

const COUNTS = [
  { field: 'memberCount', icon: faUsers, labelId: 'smart_members' },
  { field: 'roomCount', icon: faCopy, labelId: 'smart_rooms' },
  { field: 'pluginCount', icon: faPlug, labelId: 'smart_plugins' },
] as const;

interface GroupItemProps extends SimpleGroupItemProps {
  group: SimpleGroupItemProps['group'] & Record<(typeof COUNTS)[number]['field'], number>;
  hideCounts?: boolean;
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
  const removeLabel = useTranslate({ id: 'remove_named', extraProps: { name: group.name } });
  const remove = (event: MouseEvent) => {
    event.stopPropagation();
    if (!removeLoading) onRemoveClick?.(group.id);
  };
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
        <Button
          tertiary
          width="2.5rem"
          aria-label={removeLabel}
          leftIconComponent={
            <Glyph icon={removeLoading ? faSpinner : faTrash} spin={removeLoading} />
          }
          onClick={remove}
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
