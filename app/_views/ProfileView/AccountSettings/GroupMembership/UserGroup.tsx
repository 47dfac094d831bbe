import { faUsers, faXmark } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useRemoveUserFromGroup } from 'app/vantor/hooks/user/mutations/useRemoveUserFromGroup';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Button } from 'lib/ui';
import type { MouseEvent } from 'react';
import { useFocusSection } from '../Section';

interface UserGroupProps {
  group: { id: number; name: string };
  userId: number;
}

/** A group of the member. A click removes them from it. */
export function UserGroup({ group: { id, name }, userId }: UserGroupProps) {
  const { removeUserFromGroup } = useRemoveUserFromGroup({ userId, groupId: id });
  const label = useTranslate({ id: 'group_remove_label', extraProps: { name } });
  const focusSection = useFocusSection();
  const remove = ({ detail }: MouseEvent) => {
    // The second click of a double click would hit the row that has moved up.
    if (detail > 1) return;
    focusSection();
    removeUserFromGroup();
  };
  return (
    <Button quaternary padded aria-label={label} rightIcon={faXmark} onClick={remove}>
      <GroupIcon icon={faUsers} />
      <Name>{name}</Name>
    </Button>
  );
}

const GroupIcon = styled(Glyph)`
  margin: 0 0.75rem 0 0.25rem;
  color: ${brandTextColor('primary')};
`;

const Name = styled.span`
  flex: 1;
  overflow: hidden;
  text-align: left;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
