import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { Password } from 'app/_components/FormElements/Password';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { getSearchStringEntity } from 'app/vantor/hooks/search/searchEntities';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { styled } from 'lib/styling';
import { type ComponentType, type ReactNode, useMemo, useState } from 'react';

export interface SettingsProps {
  settings: ConnectionSettings;
  /** The settings without the edits. */
  stored: ConnectionSettings;
  /** Called with the changed keys only. */
  onChange: (changed: ConnectionSettings) => void;
}

interface FieldProps extends SettingsProps {
  /** The key in the settings. */
  name: string;
  label: ReactNode;
  placeholderId?: PhraseId;
  lpIgnore?: string;
}

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const TextSetting = ({ name, settings, stored: _, onChange, ...field }: FieldProps) => (
  <Input
    {...field}
    name={name}
    value={textOf(settings[name])}
    onChange={({ target }) => onChange({ [name]: target.value })}
  />
);

const STORED = '••••••••';

/** Never shows the stored secret, which stays until another is entered. */
function SecretSetting({ name, settings: _, stored, onChange, ...field }: FieldProps) {
  const [text, setText] = useState('');
  const type = (next: string) => {
    setText(next);
    onChange({ [name]: next || stored[name] });
  };
  return (
    <Password
      {...field}
      name={name}
      autoComplete="new-password"
      placeholder={stored[name] ? STORED : undefined}
      value={text}
      onChange={({ target }) => type(target.value)}
    />
  );
}

const CheckSetting = ({ name, label, settings, onChange }: FieldProps) => (
  <Checkbox
    inlineLabel
    noBorder
    label={label}
    name={name}
    checked={settings[name] === true}
    onChange={({ target }) => onChange({ [name]: target.checked })}
  />
);

/** A list of texts. Entries are made by typing. */
function ListSetting({ name, label, placeholderId, settings, onChange }: FieldProps) {
  const { translate } = useTranslation();
  const texts = settings[name];
  const entries = useMemo(
    () => (Array.isArray(texts) ? [...new Set(texts.map(textOf))].map(getSearchStringEntity) : []),
    [texts],
  );
  return (
    <AutoComplete
      multiple
      allowCreateOption
      allowPaste="asText"
      label={label}
      placeholder={placeholderId && translate(placeholderId)}
      options={entries}
      value={entries}
      onStateChange={(chosen) => onChange({ [name]: [...new Set(chosen.map((one) => one.label))] })}
    />
  );
}

const controls = {
  text: TextSetting,
  secret: SecretSetting,
  check: CheckSetting,
  list: ListSetting,
};

export type SettingsField =
  | { type: keyof typeof controls; name: string; label: ReactNode; placeholderId?: PhraseId }
  /** Edits several keys, or shows something between the fields. Declare it at module level. */
  | { component: ComponentType<SettingsProps> };

interface SettingsFieldsProps extends SettingsProps {
  fields: readonly SettingsField[];
  /** "true" tells password managers to ignore the fields. */
  lpIgnore?: string;
}

/** A form made from a table of fields. Give it a `key` per kind, so that nothing typed carries over. */
export const SettingsFields = ({ fields, lpIgnore, ...props }: SettingsFieldsProps) => (
  <Column>
    {fields.map((field, index) => {
      if ('component' in field) {
        // biome-ignore lint/suspicious/noArrayIndexKey: the table is constant
        return <field.component key={index} {...props} />;
      }
      const { type, ...rest } = field;
      const Control = controls[type];
      return <Control key={rest.name} {...rest} {...props} lpIgnore={lpIgnore} />;
    })}
  </Column>
);

const Column = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;
