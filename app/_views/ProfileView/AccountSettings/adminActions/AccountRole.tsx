import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { adminLevelLabelMap } from 'app/types';
import { useSetUserAdminLevel } from 'app/vantor/hooks/user/mutations/useSetUserAdminLevel';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';

const LEVELS = ['none', 'team', 'app'] as const;
const options = LEVELS.map((value) => ({
  value,
  label: <Translate id={adminLevelLabelMap[value]} />,
}));

export function AccountRole({ user, disabled }: { user: Profile; disabled: boolean }) {
  const { setUserAminLevel, loading } = useSetUserAdminLevel({ userId: user.id });
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const isOwn = useUser().data?.id === user.id;
  const choose = (value: unknown) => {
    const adminLevel = LEVELS.find((level) => level === value);
    if (!adminLevel) return;
    const change = () => setUserAminLevel({ adminLevel });
    if (!isOwn) return void change();
    // Nobody can raise their own role.
    openModal(
      ModalType.confirmAction,
      { title: translate('confirm_title') },
      { message: translate('own_rights_question'), confirmAction: change },
    );
  };
  return (
    <>
      {loading && <SavingToast message={translate('account_role_saving')} />}
      <Select
        padded
        label={translate('account_role')}
        options={options}
        value={user.adminLevel}
        disabled={disabled}
        onChange={({ target }) => choose(target.value)}
      />
    </>
  );
}
