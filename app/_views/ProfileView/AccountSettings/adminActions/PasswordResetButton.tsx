import { faKey } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

export function PasswordResetButton({ user }: { user: Profile }) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'password_reset' });
  const open = () => openModal(ModalType.passwordReset, { title }, { userId: user.id });
  return <ActionButton textId="password_reset" icon={faKey} action={open} />;
}
