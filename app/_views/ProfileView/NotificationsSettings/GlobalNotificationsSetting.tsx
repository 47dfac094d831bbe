import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import type { NotificationChannel } from 'app/types/generated/schemaEnums';
import { useSetUserNotificationSetting } from 'app/vantor/hooks/user/mutations/useSetUserNotificationSetting';
import { useAppSettings } from 'lib/ui';
import { generatePath } from 'react-router-dom';

interface GlobalNotificationsSettingProps {
  userId: number;
  globalEmail: boolean;
  globalPush: boolean;
}

/** The switches for all email and all push notifications. Turning one off asks first. */
export function GlobalNotificationsSetting({
  userId,
  globalEmail,
  globalPush,
}: GlobalNotificationsSettingProps) {
  const { openModal } = useModal();
  const { setUserNotificationSetting, loading } = useSetUserNotificationSetting({
    userId,
    settingName: 'global',
  });

  const send = (settingType: NotificationChannel, active: boolean) =>
    void setUserNotificationSetting({ settingType, active });
  const profilePath = generatePath(routes.profile, { userId: String(userId) });
  const askToTurnOff = (settingType: NotificationChannel) =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="are_you_sure" /> },
      {
        message: <WarningMessage settingType={settingType} />,
        confirmButtonText: <Translate id="turn_off" />,
        confirmAction: () => send(settingType, false),
        cancelButtonText: <Translate id="manage_subscriptions" />,
        cancelAction: () => void history.push(`${profilePath}#subscriptions`),
      },
    );

  const globalSwitch = (settingType: NotificationChannel, isOn: boolean) => (
    <Checkbox
      inlineLabel
      padded
      variant={CheckboxVariant.switch}
      label={<Translate id={`notification_set_all_${settingType}`} />}
      checked={isOn}
      loading={loading}
      onChange={() => (isOn ? askToTurnOff(settingType) : send(settingType, true))}
    />
  );
  return (
    <>
      {globalSwitch('email', globalEmail)}
      {globalSwitch('push', globalPush)}
    </>
  );
}

function WarningMessage({ settingType: setting_type }: { settingType: NotificationChannel }) {
  const { app_name } = useAppSettings();
  return (
    <>
      <div>
        <Translate id="turn_off_email_notification_msg" extraProps={{ setting_type, app_name }} />
      </div>
      <br />
      <div>
        <Translate id="click_manage_subscriptions" extraProps={{ setting_type }} />
      </div>
    </>
  );
}
