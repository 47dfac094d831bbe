import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { NotificationChannel, NotificationSettingName } from 'app/types/generated/schemaEnums';
import { useSetUserNotificationSetting } from 'app/vantor/hooks/user/mutations/useSetUserNotificationSetting';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

type ActivityName = Exclude<NotificationSettingName, 'global'>;

const nameMap: Record<ActivityName, PhraseId> = {
  subscribed_search: 'notify_subscribed_search',
  subscribed_members: 'notify_subscribed_members',
  subscribed_posts: 'notify_subscribed_posts',
  subscribed_rooms_folders: 'notify_subscribed_rooms',
  added_to_room: 'notify_added_to_room',
  chat: 'notify_chat',
  mentions: 'notify_mentions',
  likes: 'notify_likes',
  task_assigned: 'notify_task_assigned',
};

/** A newer server may send others. */
const isNamed = (name: string): name is ActivityName => Object.hasOwn(nameMap, name);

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
  const name = isNamed(setting.name) ? translate(nameMap[setting.name]) : setting.name;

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
