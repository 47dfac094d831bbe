import { useTranslation } from 'app/_translate/TranslationContext';
import { useReindexIndividual } from 'app/vantor/hooks/search/mutations/useReindexIndividual';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { type SyntheticEvent, useCallback } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';

const typeNames = { user: 'reindex_user', room: 'reindex_room', post: 'reindex_post' } as const;

interface ReindexRequest {
  /** The context-menu event on the record's title or image. */
  event: SyntheticEvent;
  /** Heading of the confirmation. */
  title: string;
  type: keyof typeof typeNames | 'privatePosts';
  id: number;
}

/** Lets support staff reindex a record for search by right-click; others get the browser's menu. */
export function useHandleReindex() {
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { openModal, closeModal } = useModal();
  const { translate } = useTranslation();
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
  const reindexTitle = (type: keyof typeof typeNames, name?: string | null) =>
    translate('reindex_individual_label', { type: translate(typeNames[type]), name });
  return { handleReindex, reindexTitle };
}
