import { faInfoCircle, faPencil } from '@fortawesome/free-solid-svg-icons';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate, useTranslate } from 'app/_translate';
import { AssigneeType } from 'app/vantor/hooks/dashboards/query/useHelpDeskDashboard';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { Icon } from 'lib/components/Icon';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { Section, StyledLabel } from '../../shared/Section';
import { useHelpDeskContext } from '../HelpDeskContext';
import { CountBlock, CountRows, Counts } from './CountBlock';
import { CustomFieldsMaps } from './CustomFieldsMaps';

const infoIcon = iconInStyle('regular', faInfoCircle);
const editIcon = iconInStyle('regular', faPencil);

/** Tickets by field, category and assignee. The room's admins choose the fields. */
export function TicketCount() {
  const { roomId, category, isEditing, setEditing } = useHelpDeskContext();
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const editLabel = useTranslate({ id: 'edit_ticket_fields' });
  const hint = useRef<HTMLDivElement>(null);
  const switchMode = (toEditor: boolean) => {
    // The pressed button unmounts, which would drop the focus to the top of the page.
    hint.current?.focus({ preventScroll: true });
    setEditing(toEditor);
  };
  return (
    <Section>
      <StyledLabel label={<Translate id="ticket_count" />} />
      <Hint ref={hint} tabIndex={-1}>
        <Icon icon={infoIcon} />
        <T6 style={{ flex: 1 }}>
          <Translate id="tap_item_to_initiate_search" />
        </T6>
        {isRoomAdmin && !isEditing && (
          <Button
            tertiary
            width="2.5rem"
            rightIcon={editIcon}
            title={editLabel}
            onClick={() => switchMode(true)}
          />
        )}
      </Hint>
      <ErrorBoundary>
        <CustomFieldsMaps editMode={isEditing} onDone={() => switchMode(false)} />
      </ErrorBoundary>
      <Counts label={<Translate id="category" />} rows={category} />
      <Assignees />
    </Section>
  );
}

function Assignees() {
  const { assignees } = useHelpDeskContext();
  if (!assignees?.assigned?.length) return null;
  const types = Object.values(AssigneeType);
  const toggles = types.map((type) => ({
    id: type,
    label: <Translate id={type} />,
    component: <CountRows rows={assignees[type] ?? []} type={type} />,
  }));
  return (
    <CountBlock label={<Translate id="assignees" />}>
      <ToggleContentView toggles={toggles} defaultSelected={types.indexOf(AssigneeType.open)} />
    </CountBlock>
  );
}

const Hint = styled.div`
  display: flex;
  align-items: center;
  margin-bottom: 0.5rem;
  outline: 0;
  color: ${neutral(500)};
`;
