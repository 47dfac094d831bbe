import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Select } from 'app/_components/FormElements/Select';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';
import { hashingOf, withMd5 } from './authServerSettings';

const hashTypeOptions = [
  { value: 'mysql', label: 'MySQL' },
  { value: 'text', label: 'Text' },
];

/** How a remote server hashes its passwords. */
export function RemoteHashing({ settings, onChange }: SettingsProps) {
  const { type, isMd5 } = hashingOf(settings);
  return (
    <>
      <Select
        label="Hash type"
        options={hashTypeOptions}
        value={type ?? ''}
        onChange={({ target }) => onChange({ hash_type: target.value })}
      />
      {type === 'mysql' && (
        <Checkbox
          inlineLabel
          label="use md5 to hash"
          checked={isMd5}
          onChange={({ target }) => onChange(withMd5(target.checked))}
        />
      )}
    </>
  );
}
