import { faUserXmark } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useDisableUser } from 'app/vantor/hooks/user/mutations/useDisableUser';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { ActionButton } from './ActionButton';
import { pathWithoutMember } from './pathWithoutMember';

export function DisableMember({ user }: { user: Profile }) {
  const { disableUser } = useDisableUser({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { setShouldRefetchList } = useSplitPaneActions();
  const { translate } = useTranslation();
  const isOwn = useUser().data?.id === user.id;
  const question = isOwn ? 'own_account_disable_question' : 'member_disable_question';
  const action = async () => {
    const { data } = await disableUser();
    if (!data?.disableUser.disabled) return;
    enqueueSnackbar(translate('member_disabled_now', { name: user.displayName }));
    setShouldRefetchList(true);
    const { pathname, search } = history.location;
    const path = pathWithoutMember(pathname, user.id);
    if (path !== pathname) void history.push(path + search);
  };
  return (
    <ActionButton
      textId="disable_member"
      icon={faUserXmark}
      action={action}
      confirm={{ title: translate('confirm_title'), message: translate(question) }}
    />
  );
}
