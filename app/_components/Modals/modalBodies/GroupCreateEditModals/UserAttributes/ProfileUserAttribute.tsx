import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { ruleKindOf } from '../groupState';
import type { RuleEditorProps } from './UserAttribute';
import { useAvailableProfileAttributes } from './useAvailableProfileAttributes';

/** Selects members by the text in a profile field. */
export function ProfileUserAttribute({ userAttribute, required, onChange }: RuleEditorProps) {
  const { profileAttributes, userAttributesInUse } = useAvailableProfileAttributes();
  // The id of an event or a course must not become the text of a profile rule, or the reverse.
  const isProfileRule = ruleKindOf(userAttribute) === 'profile';
  const { name, value } = isProfileRule ? userAttribute : { name: '', value: '' };
  return (
    <>
      <Select
        required={required}
        padded
        label={<Translate id="profile_field" />}
        options={profileAttributes.map((field) => ({
          value: field.value,
          label: `${field.label} (${field.value})`,
          disabled: userAttributesInUse.includes(field.value),
        }))}
        value={name}
        onChange={({ target }) => onChange({ name: String(target.value), value })}
      />
      <Input
        required={required}
        padded
        label={<Translate id="value_to_filter" />}
        value={value}
        onChange={({ target }) => onChange({ name, value: target.value })}
      />
    </>
  );
}
