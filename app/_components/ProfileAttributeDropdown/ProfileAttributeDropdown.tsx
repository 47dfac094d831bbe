import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useProfileFieldsDropdownOptions } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';
import { Button } from 'lib/ui';
import { useRedirectToProfileForm } from './useRedirectToProfileForm';

interface ProfileAttributeDropdownProps {
  /** The field's name. */
  value: string;
  onChange: (event: { target: { name: string; value: string } }) => void;
  name: string;
  /** Fields that are not offered, unless they are the value. */
  suppressionList?: readonly string[];
}

/** Picks a field of the members' profiles. One that doesn't exist can be created. */
export function ProfileAttributeDropdown({
  value,
  onChange,
  name,
  suppressionList = [],
}: ProfileAttributeDropdownProps) {
  const { data, loading, error } = useProfileFieldsDropdownOptions();
  const { redirectToProfileForm } = useRedirectToProfileForm();
  const field = { label: <Translate id="user_attribute_to_match" />, name, value };

  // Without the form, nobody knows whether the field exists.
  if (loading || error) return <Input {...field} onChange={onChange} />;
  if (value && !data.some((option) => option.value === value)) {
    return (
      <Button
        secondary
        text={<Translate id="profile_field_create" extraProps={{ name: value }} />}
        disabled={!redirectToProfileForm}
        onClick={redirectToProfileForm}
      />
    );
  }
  return (
    <Select
      {...field}
      options={data.filter(
        (option) => option.value === value || !suppressionList.includes(option.value),
      )}
      onChange={({ target }) => onChange({ target: { name, value: String(target.value) } })}
    />
  );
}
