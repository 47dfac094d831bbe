import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useSetUserChatInactiveTimeMinutes } from 'app/vantor/hooks/user/mutations/useSetUserChatInactiveTimeMinutes';

const options = [
  { value: 0, label: 'Immediately' },
  { value: 1, label: "after I've been inactive for 1 minute" },
  ...[2, 5, 15, 20, 30].map((value) => ({
    value,
    label: `after I've been inactive for ${value} minutes`,
  })),
];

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
  const chosen = options.find(({ value }) => value === chatInactiveTimeMinutes);
  return (
    <Select
      marginTop
      label={<Translate id="in_chat_label" />}
      options={options}
      value={chosen?.value ?? ''}
      onChange={({ target }) => setUserChatInactiveTimeMinutes(Number(target.value))}
    />
  );
}
