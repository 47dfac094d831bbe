import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { type PhraseId, Translate } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface ActionButtonProps {
  textId: PhraseId;
  icon: StyledIcon;
  action: () => unknown;
  /** Asks first. The dialog shows the action's progress and its failure. */
  confirm?: { title: ReactNode; message: ReactNode };
  /** Shows a spinner and ignores clicks. */
  loading?: boolean;
}

export function ActionButton({ textId, icon, action, confirm, loading }: ActionButtonProps) {
  const { openModal } = useModal();
  const onClick = () => {
    if (loading) return;
    if (!confirm) return action();
    const { title, message } = confirm;
    openModal(ModalType.confirmAction, { title }, { message, confirmAction: action });
  };
  return (
    <Button
      tertiary
      withBorder
      padded
      text={<Translate id={textId} />}
      rightIcon={icon}
      loading={loading}
      onClick={onClick}
    />
  );
}
