import { faPencil, faUserPlus, faXmark } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import Tooltip from 'app/_components/Tooltip/Tooltip';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { useIsOrgChartsViewOnly } from 'app/vantor/hooks/settings/useIsOrgChartsViewOnly';
import { type OrgChartUser, useUserOrgCharts } from 'app/vantor/hooks/user/query/useUserOrgCharts';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Glyph } from 'lib/components/Glyph';
import { styled, T5 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useId, useRef, useState } from 'react';
import { ChartButton } from './ChartButton';
import { UserRow } from './UserRow';

/** A member's managers and direct reports, which administrators can change. */
export function UserOrgCharts({ userId }: { userId: number }) {
  const { data } = useUserOrgCharts({ userId });
  const { isTeamAdmin } = useGetMyUserAdminLevel();
  const isViewOnly = useIsOrgChartsViewOnly();
  const { openModal } = useModal();
  const [editMode, setEditMode] = useState(false);
  const toggleLabel = useTranslate({
    id: editMode ? 'done_editing_org_charts' : 'edit_org_charts',
  });
  const headingId = useId();

  const { directManagerUsers: managers, directReportUsers: reports } = data;
  if (!managers || !reports) return null;
  const mayEdit = isTeamAdmin && !isViewOnly;
  if (!mayEdit && managers.length + reports.length === 0) return null;

  const [currentManagerUser] = managers;
  const addManager = () =>
    openModal(ModalType.addDirectReportUserInOrgCharts, undefined, {
      userId,
      currentManagerUser,
      isAddManager: true,
    });
  const addReport = () =>
    openModal(ModalType.addDirectReportUserInOrgCharts, undefined, {
      userId,
      directReportUsers: reports,
    });

  return (
    <Section aria-labelledby={headingId}>
      <Header>
        <Heading id={headingId}>
          <Translate id="organization_information" />
        </Heading>
        {mayEdit && (
          <Tooltip
            title={toggleLabel}
            disableInteractive
            slotProps={{ popper: { disablePortal: true } }}
          >
            <ChartButton type="button" onClick={() => setEditMode(!editMode)}>
              <Glyph icon={editMode ? faXmark : faPencil} />
            </ChartButton>
          </Tooltip>
        )}
      </Header>
      <Groups isEditing={editMode}>
        <UserGroup
          isManager
          users={managers}
          currentUserId={userId}
          editMode={editMode}
          addLabelId={currentManagerUser ? 'update_manager' : 'add_manager'}
          onAdd={addManager}
        />
        <UserGroup
          users={reports}
          currentUserId={userId}
          editMode={editMode}
          addLabelId="add_direct_report"
          onAdd={addReport}
        />
      </Groups>
    </Section>
  );
}

interface UserGroupProps {
  users: OrgChartUser[];
  isManager?: boolean;
  currentUserId: number;
  editMode: boolean;
  addLabelId: PhraseId;
  onAdd: () => void;
}

function UserGroup({ users, addLabelId, onAdd, ...row }: UserGroupProps) {
  const addButton = useRef<HTMLButtonElement>(null);
  if (users.length === 0 && !row.editMode) return null;
  // The focused button disappears with its row.
  const keepFocus = () => addButton.current?.focus({ preventScroll: true });
  return (
    <Container label={<Translate id={row.isManager ? 'manager' : 'direct_reports'} />}>
      {users.length > 0 && (
        <List>
          {users.map((user) => (
            <UserRow key={user.id} user={user} onRemoved={keepFocus} {...row} />
          ))}
        </List>
      )}
      {row.editMode && (
        <Button
          ref={addButton}
          secondary
          rightIcon={faUserPlus}
          text={<Translate id={addLabelId} />}
          onClick={onAdd}
        />
      )}
    </Container>
  );
}

const Section = styled.section`
  margin: 0.25rem 0 0.5rem;
`;

const Header = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  min-height: 2.25rem;
`;

const Heading = styled(T5.withComponent('h2'))`
  margin: 0;
  font-weight: bold;
`;

const Groups = styled.div<{ isEditing: boolean }>`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  margin-top: 0.375rem;
  border-radius: 0.125rem;
  /* An outline, so that nothing moves when editing starts. */
  outline: 2px dashed ${(props) => (props.isEditing ? neutral(300)(props) : 'transparent')};
  outline-offset: 0.25rem;
`;

/** A large team scrolls, so that what follows the chart stays within reach. */
const List = styled.ul`
  margin: 0;
  padding: 0;
  max-height: 28.5rem;
  overflow-y: auto;
  list-style: none;

  &:not(:last-child) {
    margin-bottom: 0.5rem;
  }
`;
