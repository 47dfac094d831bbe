import { Select } from 'app/_components/FormElements/Select';
import { reload } from 'app/_helpers/auth/utils';
import { letPageGo, settleAllWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useSetLanguage } from 'app/vantor/hooks/settings/mutations/useSetLanguage';
import { useSettings } from 'lib/ui';

/** The signed-in member's own language, whoever's profile is open. */
export function LanguageSettings() {
  const { availableLanguages, userLanguageCode } = useSettings().settings;
  const { setLanguage } = useSetLanguage();
  const options = availableLanguages.map(({ language, code, region }) => ({
    value: `${code}-${region}`,
    label: `${language} (${code}-${region})`,
  }));
  const chosen = options.find(({ value }) => value === userLanguageCode) ?? options[0];
  const choose = async (code: string) => {
    if (!(await settleAllWork())) return;
    const { data } = await setLanguage(code);
    if (!data?.setLanguage) return;
    letPageGo();
    reload();
  };
  return (
    <Select
      padded
      label={<Translate id="language_setting" />}
      options={options}
      value={chosen?.value ?? ''}
      onChange={({ target }) => choose(String(target.value))}
    />
  );
}
