import { RefreshableList } from 'app/_components/InfiniteScroll/RefreshableList';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { useReindexGroups } from 'app/vantor/hooks/groups/mutations/useReindexGroups';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { type MouseEvent, useCallback, useState } from 'react';
import { Group } from './Group';
import { useGroupMappingContext } from './GroupMappingContext';

export function GroupsList() {
  const { pager } = useGroupMappingContext();
  /** By group. The cards themselves make way for the spinner whenever the filter changes. */
  const [opened, setOpened] = useState<Partial<Record<number, boolean>>>({});
  const toggle = useCallback(
    (groupId: number) => setOpened((latest) => ({ ...latest, [groupId]: !latest[groupId] })),
    [],
  );
  return (
    <RefreshableList
      heading={<GroupsLabel />}
      pager={pager}
      loadingId="loading_groups"
      loadingMoreId="loading_more_groups"
      emptyId="no_groups_found"
    >
      {(group) => <Group group={group} isOpen={opened[group.id]} onToggle={toggle} />}
    </RefreshableList>
  );
}

/** Milliseconds until the confirm dialog has closed. */
const REINDEX_DELAY = 100;

/** The list's heading. Its context menu lets super administrators reindex all groups. */
function GroupsLabel() {
  const { translate } = useTranslation();
  const { isSuperAdmin } = useGetMyUserAdminLevel();
  const { openModal } = useModal();
  const { reindexGroups } = useReindexGroups();
  const confirmReindex = (event: MouseEvent) => {
    event.preventDefault();
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: translate('reindex_warning'),
        confirmAction: () => void setTimeout(reindexGroups, REINDEX_DELAY),
      },
    );
  };
  return (
    <LabelBox onContextMenu={isSuperAdmin ? confirmReindex : undefined}>
      <StyledLabel label={<Translate id="groups" />} />
    </LabelBox>
  );
}

const LabelBox = styled.div``;
