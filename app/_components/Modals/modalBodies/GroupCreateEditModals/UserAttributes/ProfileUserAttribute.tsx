import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { ruleKindOf } from '../groupState';
import type { RuleEditorProps } from './UserAttribute';
import { useAvailableProfileAttributes } from './useAvailableProfileAttributes';

/** Selects members by the text in a profile field. */
export function ProfileUserAttribute({ userAttribute, onChange }: RuleEditorProps) {
  const { profileAttributes, userAttributesInUse } = useAvailableProfileAttributes();
  const name = ruleKindOf(userAttribute) === 'profile' ? userAttribute.name : '';
  return (
    <>
      <Select
        padded
        label={<Translate id="profile_field" />}
        options={profileAttributes.map(({ label, value }) => ({
          value,
          label: `${label} (${value})`,
          disabled: userAttributesInUse.includes(value),
        }))}
        value={name}
        onChange={({ target }) => onChange({ name: String(target.value) })}
      />
      <Input
        padded
        label={<Translate id="value_to_filter" />}
        value={userAttribute.value}
        // The text of a profile rule must not become the id of an event or a course.
        onChange={({ target }) => onChange({ name, value: target.value })}
      />
    </>
  );
}
