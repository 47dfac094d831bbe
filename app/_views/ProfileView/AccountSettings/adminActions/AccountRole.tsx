import { Select } from 'app/_components/FormElements/Select';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { adminLevelLabelMap } from 'app/types';
import { useSetUserAdminLevel } from 'app/vantor/hooks/user/mutations/useSetUserAdminLevel';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';

const LEVELS = ['none', 'team', 'app'] as const;
const options = LEVELS.map((value) => ({
  value,
  label: <Translate id={adminLevelLabelMap[value]} />,
}));

export function AccountRole({ user, disabled }: { user: Profile; disabled: boolean }) {
  const { setUserAminLevel, loading } = useSetUserAdminLevel({ userId: user.id });
  const { translate } = useTranslation();
  const choose = (value: unknown) => {
    const adminLevel = LEVELS.find((level) => level === value);
    if (adminLevel) setUserAminLevel({ adminLevel });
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
