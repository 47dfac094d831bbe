import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { T6 } from 'lib/styling';
import { useCallback } from 'react';
import type { DrawerEvent } from './drawerEvent';
import { RightDrawerType } from './RightDrawerType';

interface Question {
  lines: PhraseId[];
  confirm: PhraseId;
}

const invitation: Question = {
  lines: ['invitations_unsent', 'invitations_unsent_question'],
  confirm: 'invitations_unsent_confirm',
};
const post: Question = {
  lines: ['new_post_unsent', 'new_post_unsent_question'],
  confirm: 'new_post_unsent_confirm',
};

interface HeaderNavClickOptions {
  /** Whether the right drawer covers the screen being navigated to. */
  coversScreen: boolean;
  rightDrawerType: RightDrawerType | null;
  isRightDrawerUnsaved: () => boolean;
  /** Closes the drawer, after its own question if there is unsaved work, and then calls back. */
  closeRightDrawer: (then: () => void) => void;
}

/** On a phone, wraps a header action in a confirmation while the right drawer covers the screen. */
export function useHeaderNavClickAction({
  coversScreen,
  rightDrawerType,
  isRightDrawerUnsaved,
  closeRightDrawer,
}: HeaderNavClickOptions) {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  return useCallback(
    <Event extends DrawerEvent>(event: Event, action: (event: Event) => void) => {
      if (!coversScreen) return action(event);
      const leave = () => closeRightDrawer(() => action(event));
      if (isRightDrawerUnsaved()) return leave();
      const { lines, confirm } = rightDrawerType === RightDrawerType.addUser ? invitation : post;
      openModal(
        ModalType.confirmAction,
        {},
        {
          message: lines.map((line) => (
            <T6 as="p" key={line}>
              {translate(line)}
            </T6>
          )),
          confirmButtonText: translate(confirm),
          confirmAction: leave,
        },
      );
    },
    [openModal, translate, coversScreen, rightDrawerType, isRightDrawerUnsaved, closeRightDrawer],
  );
}
