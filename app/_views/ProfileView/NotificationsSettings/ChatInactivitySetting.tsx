import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSetUserChatInactiveTimeMinutes } from 'app/vantor/hooks/user/mutations/useSetUserChatInactiveTimeMinutes';

const MINUTES = [0, 1, 2, 5, 15, 20, 30];

interface ChatInactivitySettingProps {
  userId: number;
  chatInactiveTimeMinutes: number;
}

/** How long a member must be away before chat messages notify them. */
export function ChatInactivitySetting({
  userId,
  chatInactiveTimeMinutes,
}: ChatInactivitySettingProps) {
  const { setUserChatInactiveTimeMinutes } = useSetUserChatInactiveTimeMinutes({ userId });
  const { translate } = useTranslation();
  const options = MINUTES.map((value) => ({
    value,
    label: value
      ? translate('notify_after_minutes', { smart_count: value })
      : translate('notify_immediately'),
  }));
  return (
    <Select
      marginTop
      label={<Translate id="in_chat_label" />}
      options={options}
      value={MINUTES.includes(chatInactiveTimeMinutes) ? chatInactiveTimeMinutes : ''}
      onChange={({ target }) => setUserChatInactiveTimeMinutes(Number(target.value))}
    />
  );
}
