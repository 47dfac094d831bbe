import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import type { HomefeedListType } from 'app/types/generated/schemaEnums';
import { useSetUserClientHomefeedSettings } from 'app/vantor/hooks/user/mutations/useSetUserClientHomefeedSettings';
import { useUserClientSettings } from 'app/vantor/hooks/user/query/useUserClientSettings';

interface HomefeedListSwitchSettingProps {
  type: HomefeedListType;
  userId: number;
}

/** Makes a list the home screen's default. It only turns off when the other list is chosen. */
export function HomefeedListSwitchSetting({ type, userId }: HomefeedListSwitchSettingProps) {
  const { data, loading, error } = useUserClientSettings({ userId });
  const change = useSetUserClientHomefeedSettings({ userId });
  if (loading || error) return null;

  const isDefault = data.homefeedList === type;
  return (
    <Checkbox
      inlineLabel
      padded
      variant={CheckboxVariant.switch}
      label={<Translate id="set_as_default_homefeed_view" />}
      checked={isDefault}
      loading={change.loading}
      onChange={() => {
        if (!isDefault) void change.setUserClientHomefeedSettings(type);
      }}
    />
  );
}
