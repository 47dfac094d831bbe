import { faPlusCircle } from '@fortawesome/free-solid-svg-icons';
import { StyledRowButton } from 'app/_components/MenuRedesign/Shared/rows';
import { useModal } from 'app/_components/Modals/ModalContext';
import type { ModalOptions } from 'app/_components/Modals/ModalOptions';
import { ModalType } from 'app/_components/Modals/ModalType';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { type PhraseId, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import type { MenuNode } from '../model/walkMenu';

const labels: Record<MenuNode['creationType'], PhraseId> = {
  room: 'create_room',
  chat: 'create_chat',
  directMessage: 'create_direct_message',
};

interface CreateButtonProps {
  categoryId: string;
  creationType: MenuNode['creationType'];
  isActive: boolean;
}

/** Creates a room, a chat or a direct message from the category that holds them. */
export function CreateButton({ categoryId, creationType, isActive }: CreateButtonProps) {
  const { openModal } = useModal();
  const { isMobile } = useMobileDesktopMedia();
  const label = useTranslate({ id: labels[creationType] ?? labels.room });
  // A newer server may send types that this client doesn't know.
  if (!(creationType in labels)) return null;

  const create = () => {
    if (creationType === 'room') {
      const frame: ModalOptions = { noPadding: true, permanent: 'form', fullScreen: isMobile };
      openModal(ModalType.roomCreator, frame, { fromCategory: categoryId });
    } else {
      const isDM = creationType === 'directMessage';
      openModal(ModalType.chatRoomCreator, { title: label }, { isDM });
    }
  };
  return (
    <ShowHideWrapper id={`sidebar-create-${creationType}`}>
      <StyledRowButton
        type="button"
        tabIndex={isActive ? 0 : -1}
        title={label}
        onClick={(event) => {
          event.stopPropagation();
          create();
        }}
      >
        <Glyph icon={faPlusCircle} />
      </StyledRowButton>
    </ShowHideWrapper>
  );
}
