import { faArrowsRotate } from '@fortawesome/free-solid-svg-icons';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useSwitchFailureToast } from 'app/_components/ToastNotifications/useSwitchFailureToast';
import { useTranslate } from 'app/_translate';
import { useSwitchUser } from 'app/vantor/hooks/session/useSwitchUser';
import { ActionButton } from './ActionButton';

export function SwitchUser({ userId }: { userId: number }) {
  const { switchUser, loading, error } = useSwitchUser({ userId });
  const switching = useTranslate({ id: 'reload_loader' });
  useSwitchFailureToast(error);
  return (
    <>
      {loading && <SavingToast message={switching} />}
      <ActionButton textId="profile_switch_to_member" icon={faArrowsRotate} action={switchUser} />
    </>
  );
}
