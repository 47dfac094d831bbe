/*
 * Edits the form's type through a select of listed types plus a custom entry that opens a text
 * input. Both controls write to the same type in the form's state. A local flag remembers that
 * custom was chosen, because the type alone can't tell.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useFormSettings, useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { useStateUntilRevert } from '../FormBuilderContext/formHooks';

const CUSTOM = 'custom';

const types = [
  'discussion',
  'task',
  'help_desk',
  'video',
  'event',
  'event_vo',
  'training',
  'policy',
  'pocket_listing',
  'speaker',
];
const options = [
  ...types.map((type) => ({ value: type, label: type })),
  { value: CUSTOM, label: <Translate id="form_type_custom" /> },
];

/** The form's type: a listed one, or any text. */
export function FormTypeSelect() {
  const { type = '' } = useFormSettings() ?? {};
  const setFormState = useSetFormState();
  // Stays on while one types a custom type that happens to be listed.
  const [isCustomChosen, setIsCustomChosen] = useStateUntilRevert(false);
  // Without the flag, typing 'tasks' would close the input at 'task', a listed type. A form with
  // no type isn't listed either, so it shows as custom.
  const isCustom = isCustomChosen || !types.includes(type);

  const setType = (next: string) => setFormState((form) => ({ ...form, type: next }));
  // Choosing custom leaves the type as it is, so the input opens with the current text to edit.
  // CUSTOM itself isn't written by this choice.
  const choose = (choice: string) => {
    setIsCustomChosen(choice === CUSTOM);
    if (choice !== CUSTOM) setType(choice);
  };
  return (
    <div>
      <Select
        label={<Translate id="select_form_type" />}
        tooltipInfo={<Translate id="changing_form_type_warning" />}
        options={options}
        value={isCustom ? CUSTOM : type}
        onChange={({ target }) => choose(String(target.value))}
      />
      {isCustom && (
        <Input
          marginTop
          label={<Translate id="custom_formtype_warning" />}
          value={type}
          onChange={({ target }) => {
            // Also needed when the input is open merely because the type is unlisted; the flag may
            // still be off then.
            setIsCustomChosen(true);
            setType(target.value);
          }}
        />
      )}
    </div>
  );
}
