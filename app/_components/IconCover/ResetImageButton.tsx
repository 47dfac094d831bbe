/*
 * Combines a button, a confirmation dialog and a progress toast. A click just opens the dialog,
 * which gets `onConfirm` as its action. The parent owns the progress and reports it through
 * `loading`, which shows the toast.
 */
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';

interface ResetImageButtonProps {
  icon: StyledIcon;
  labelId: PhraseId;
  titleId: PhraseId;
  progressId: PhraseId;
  /**
   * Independent of `loading`: set it too if the button should be blocked while the removal runs.
   */
  disabled: boolean;
  loading: boolean;
  onConfirm: () => Promise<unknown>;
}

/** Removes an icon or a cover after a confirmation. */
export function ResetImageButton(props: ResetImageButtonProps) {
  const { icon, labelId, titleId, progressId, disabled, loading, onConfirm } = props;
  const { openModal } = useModal();
  // Fetched as a string, since the dots are appended in a template literal, where an element would
  // not work.
  const progress = useTranslate({ id: progressId });
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id={titleId} /> },
      { confirmAction: onConfirm, hideLoading: true },
    );
  return (
    <>
      {loading && <SavingToast message={`${progress}...`} />}
      <Button
        tertiary
        withBorder
        rightIcon={icon}
        text={<Translate id={labelId} />}
        disabled={disabled}
        onClick={confirm}
      />
    </>
  );
}
