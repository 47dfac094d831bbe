import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useAddUserToGroup } from 'app/vantor/hooks/user/mutations/useAddUserToGroup';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { AddRow } from '../AddRow';
import { Section } from '../Section';
import { UserGroup } from './UserGroup';

const FILTERS = { profile_groups: 1 };
const NO_GROUP: SearchEntity[] = [];

export function GroupMembership({ user }: { user: Profile }) {
  const { addUserToGroup, loading } = useAddUserToGroup({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const [picked, setPicked] = useUnsavedState(`new group of member ${user.id}`, NO_GROUP);

  const add = async () => {
    const [group] = picked;
    if (!group) return;
    await addUserToGroup(idOf(group));
    setPicked((latest) => (latest === picked ? [] : latest));
    enqueueSnackbar(translate('adding_group_time_disclaimer'));
  };

  return (
    <Section label={translate('group_membership')}>
      {loading && <SavingToast message={`${translate('adding_user_to_group')}...`} />}
      <AddRow buttonText={translate('add_email_btn')} onAdd={add}>
        <AsyncSearchAutoComplete
          type={SearchType.group}
          typeSpecificFilters={FILTERS}
          aria-label={translate('select_group')}
          placeholder={translate('select_group')}
          suppressionList={user.groups.map(({ id }) => `group-${id}`)}
          value={picked}
          onStateChange={setPicked}
        />
      </AddRow>
      {user.groups
        .filter(({ isSystemGroup }) => !isSystemGroup)
        .map((group) => (
          <UserGroup key={group.id} group={group} userId={user.id} />
        ))}
    </Section>
  );
}
