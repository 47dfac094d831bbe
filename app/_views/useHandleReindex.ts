import { useReindexIndividual } from 'app/vantor/hooks/search/mutations/useReindexIndividual';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { type SyntheticEvent, useCallback } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';

const ReindexType = {
  user: 'user',
  room: 'room',
  post: 'post',
  privatePosts: 'privatePosts',
} as const;

interface ReindexRequest {
  /** The context-menu event on the record's title or image. */
  event: SyntheticEvent;
  /** Heading of the confirmation. */
  title: string;
  type: keyof typeof ReindexType;
  id: number;
}

/** Lets support staff reindex a record for search by right-click; others get the browser's menu. */
export function useHandleReindex() {
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { openModal, closeModal } = useModal();
  const { reindexIndividual } = useReindexIndividual();

  const handleReindex = useCallback(
    ({ event, title, type, id }: ReindexRequest) => {
      if (!isAppSupport) return;
      event.preventDefault();
      const confirmAction = () => {
        void reindexIndividual({ type, id });
        closeModal();
      };
      openModal(ModalType.confirmAction, { title }, { confirmAction });
    },
    [isAppSupport, openModal, closeModal, reindexIndividual],
  );
  return { handleReindex, reindexTypes: ReindexType };
}
