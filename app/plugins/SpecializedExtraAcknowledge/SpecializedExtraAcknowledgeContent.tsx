/*
 * Renders a button that opens the acknowledgement dialog for the post in the surrounding context.
 * Only the post's id goes to the dialog, which loads the post itself.
 */
import { faThumbsUp } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

export default function SpecializedExtraAcknowledgeContent() {
  const { translate } = useTranslation();
  const { saved } = usePostContextState();
  const { openModal } = useModal();
  // A post that hasn't been saved has no id to acknowledge, so it gets no button. The check has to
  // follow the hooks, which React needs in the same order on each render.
  if (!saved) return null;
  const open = () =>
    openModal(
      ModalType.specializedExtraAcknowledge,
      { title: translate('submit_acknowledgement') },
      { postId: saved.id },
    );
  return (
    <AcknowledgeButton
      data-no-print
      width="auto"
      rightIcon={faThumbsUp}
      text={<Translate id="acknowledge" />}
      onClick={open}
    />
  );
}

/** As high as the footer's widgets. */
const AcknowledgeButton = styled(Button)`
  height: 2.25rem;
  margin: 0 0 0.5rem auto;
  padding-left: 0.75rem;
`;
