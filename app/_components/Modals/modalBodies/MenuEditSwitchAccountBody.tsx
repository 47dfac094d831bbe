import { useSwitchFailureToast } from 'app/_components/ToastNotifications/useSwitchFailureToast';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useSwitchUser } from 'app/vantor/hooks/session/useSwitchUser';
import { useManagers } from 'app/vantor/hooks/user/query/useManagers';
import { styled, T5 } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { Action, Actions, CancelAction } from './actions';

/** Sends an app administrator into a super administrator's account that they manage. */
export default function MenuEditSwitchAccountBody({ closeModal }: { closeModal: () => void }) {
  const managed = useManagers();
  const target = managed.data.find(({ adminLevel }) => adminLevel === 'super');
  const { switchUser, loading, error } = useSwitchUser({ userId: target?.id });
  useSwitchFailureToast(error);
  const cancel = () => {
    void history.push(routes.home);
    closeModal();
  };
  return (
    <>
      <T5>
        <Translate id="menu_switch_to_super_admin" />
      </T5>
      {!target && !managed.loading && !managed.error && (
        <Banner>
          <Translate id="menu_no_super_admin" />
        </Banner>
      )}
      <Actions>
        <CancelAction onClick={cancel} />
        {target && (
          <Action
            text={<Translate id="switch_account" />}
            loading={loading}
            onClick={() => loading || switchUser()}
          />
        )}
      </Actions>
    </>
  );
}

const Banner = styled(ErrorBanner)`
  max-width: none;
  margin-top: 1rem;
`;
