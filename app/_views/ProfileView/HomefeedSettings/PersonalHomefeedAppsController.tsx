import { faSave } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { AppLinksSettings } from 'app/plugins/HomeFeedApps/AppLinksSettings';
import { keyOf } from 'app/plugins/HomeFeedApps/appLinkEntries';
import { useUpdatePersonalHomefeedApps } from 'app/vantor/hooks/plugins/mutations/useUpdatePersonalHomefeedApps';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { usePersonalHomefeedAppsSettings } from './PersonalHomefeedAppsSettingsContext';

/** One plugin's link picker with its save button. */
export function PersonalHomefeedAppsController() {
  const { personalApps, setPersonalApps } = usePersonalHomefeedAppsSettings();
  return (
    <>
      <AppLinksSettings links={personalApps} onChange={setPersonalApps} />
      <SavePersonalHomefeedAppsButton />
    </>
  );
}

function SavePersonalHomefeedAppsButton() {
  const { pluginId, save, isSaving } = usePersonalHomefeedAppsSettings();
  const { updatePlugin } = useUpdatePersonalHomefeedApps({ pluginId });
  const { enqueueSnackbar } = useSnackbar();
  const saveLinks = () =>
    save(async (links) => {
      await updatePlugin({ linkIds: links.map(keyOf) });
      enqueueSnackbar(<Translate id="updated_personal_homefeed_apps" />);
    });
  return (
    <SaveButton
      width="auto"
      text={<Translate id="save" />}
      rightIcon={faSave}
      loading={isSaving}
      onClick={saveLinks}
    />
  );
}

const SaveButton = styled(Button)`
  align-self: flex-end;
  margin-top: 0.5rem;
  padding-left: 0.75rem;
`;
