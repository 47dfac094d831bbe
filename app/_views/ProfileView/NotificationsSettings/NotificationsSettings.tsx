import { Label } from 'app/_components/FormElements/Label';
import { Translate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useUserNotificationsSettings } from 'app/vantor/hooks/user/query/useUserNotificationsSettings';
import { styled } from 'lib/styling';
import { HomefeedListSwitchSetting } from '../HomefeedSettings/HomefeedListSwitchSetting';
import { SettingsColumn } from '../SettingsColumn';
import { TopLabel } from '../TopLabel';
import { ChatInactivitySetting } from './ChatInactivitySetting';
import { DetailNotificationSetting, StyledCell } from './DetailNotificationSetting';
import { GlobalNotificationsSetting } from './GlobalNotificationsSetting';

/** The tab for what notifies a member, and how. `MissingDataNotice` reports a failed load. */
export default function NotificationsSettings({ user: { id: userId } }: { user: Profile }) {
  const { data } = useUserNotificationsSettings({ userId });
  if (!data) return null;

  const { globalEmail, globalPush, detailSettings, chatInactiveTimeMinutes } = data;
  const shared = { userId, globalEmail, globalPush };
  return (
    <>
      <TopLabel label={<Translate id="notification_settings" />} />
      <SettingsColumn>
        <HomefeedListSwitchSetting type="notificationList" userId={userId} />
        <Intro>
          <Label>
            <Translate id="select_how_you_want_to_get_notified" />
          </Label>
        </Intro>
        <GlobalNotificationsSetting {...shared} />
        <Table>
          <thead>
            <tr>
              <Heading scope="col">
                <Translate id="actions" />
              </Heading>
              <Heading scope="col" className="center">
                <Translate id="push" />
              </Heading>
              <Heading scope="col" className="center">
                <Translate id="email" />
              </Heading>
            </tr>
          </thead>
          <tbody>
            {detailSettings.map((setting) => (
              <DetailNotificationSetting key={setting.name} setting={setting} {...shared} />
            ))}
          </tbody>
        </Table>
        <ChatInactivitySetting {...{ userId, chatInactiveTimeMinutes }} />
      </SettingsColumn>
    </>
  );
}

const Intro = styled.div`
  margin: 1rem 0 0.25rem;
`;

const Table = styled.table`
  width: 100%;
  margin-bottom: 0.5rem;
  border-collapse: collapse;
`;

const Heading = styled(StyledCell.withComponent('th'))`
  font-weight: bold;
  white-space: nowrap;
  &.center {
    width: 12.5%;
  }
`;
