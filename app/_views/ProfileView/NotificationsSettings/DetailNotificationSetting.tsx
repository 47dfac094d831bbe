import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { NotificationChannel, NotificationSettingName } from 'app/types/generated/schemaEnums';
import { useSetUserNotificationSetting } from 'app/vantor/hooks/user/mutations/useSetUserNotificationSetting';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

const nameMap: Partial<Record<NotificationSettingName, string>> = {
  subscribed_search: 'Subscribed searches',
  subscribed_members: 'Subscribed members',
  subscribed_posts: 'Subscribed posts',
  subscribed_rooms_folders: 'Subscribed rooms and folders',
  added_to_room: 'Added to a room',
  chat: 'Subscribed chat rooms',
  mentions: 'Mentions',
  likes: 'Likes',
  task_assigned: 'Tasks assigned',
};

interface DetailNotificationSettingProps {
  setting: { name: NotificationSettingName; email: boolean; push: boolean };
  userId: number;
  globalEmail: boolean;
  globalPush: boolean;
}

/** One kind of activity. Its switches show off while their global switch is off. */
export function DetailNotificationSetting({
  setting,
  userId,
  globalEmail,
  globalPush,
}: DetailNotificationSettingProps) {
  const { translate } = useTranslation();
  const { setUserNotificationSetting } = useSetUserNotificationSetting({
    userId,
    settingName: setting.name,
  });
  const name = nameMap[setting.name] ?? setting.name;

  const cell = (settingType: NotificationChannel, isGloballyOn: boolean) => (
    <StyledCell className="center">
      <SwitchControl
        relative
        aria-label={`${name}: ${translate(settingType)}`}
        checked={isGloballyOn && setting[settingType]}
        onChange={({ target }) =>
          setUserNotificationSetting({ settingType, active: target.checked })
        }
      />
    </StyledCell>
  );
  return (
    <tr>
      <StyledCell as="th" scope="row">
        {name}
      </StyledCell>
      {cell('push', globalPush)}
      {cell('email', globalEmail)}
    </tr>
  );
}

export const StyledCell = styled(T6.withComponent('td'))`
  display: table-cell;
  height: 2.5rem;
  padding: 0 0.25rem;
  border-bottom: 2px solid ${neutral(200)};
  text-align: left;
  &.center {
    text-align: center;
    > * {
      margin: 0 auto;
    }
  }
`;
