import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';
import { hashingOf, withMd5 } from './authServerSettings';

const hashTypeOptions = [
  { value: 'mysql', label: 'MySQL' },
  { value: 'text', label: <Translate id="design_text" /> },
];

/** How a remote server hashes its passwords. */
export function RemoteHashing({ settings, onChange }: SettingsProps) {
  const { translate } = useTranslation();
  const { type, isMd5 } = hashingOf(settings);
  return (
    <>
      <Select
        label={translate('hash_type')}
        options={hashTypeOptions}
        value={type ?? ''}
        onChange={({ target }) => onChange({ hash_type: target.value })}
      />
      {type === 'mysql' && (
        <Checkbox
          inlineLabel
          label={translate('hash_with_md5')}
          checked={isMd5}
          onChange={({ target }) => onChange(withMd5(target.checked))}
        />
      )}
    </>
  );
}
