import { InformationLabel } from 'app/_components/FormElements/InformationLabel';
import { Translate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { SettingsColumn } from '../SettingsColumn';
import { TopLabel } from '../TopLabel';
import { HomefeedListSwitchSetting } from './HomefeedListSwitchSetting';
import { HomefeedRoomSettings } from './HomefeedRoomSettings';
import { PersonalHomefeedApps } from './PersonalHomefeedApps';

/** The tab for what the home screen shows. */
export default function HomefeedSettings({ user }: { user: Profile }) {
  const { data: me } = useUser();
  return (
    <>
      <PersonalHomefeedApps />
      <TopLabel label={<Translate id="profile_tab_homefeed" />} />
      <SettingsColumn>
        <HomefeedListSwitchSetting type="postList" userId={user.id} />
        {me?.id === user.id ? (
          <HomefeedRoomSettings />
        ) : (
          <InformationLabel text={<Translate id="room_homefeed_setting_warning" />} />
        )}
      </SettingsColumn>
    </>
  );
}
