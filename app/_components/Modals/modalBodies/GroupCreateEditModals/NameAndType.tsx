/*
 * Renders the name and type fields of the group dialog and writes them into the shared dialog
 * state. Each change is an updater that spreads the latest state, so an edit to one field keeps
 * the others. The chosen type in turn decides which further form the dialog shows.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { GroupType } from 'app/types';
import { DialogForm } from '../DialogForm';
import { useGroupModalContext } from './GroupModalContext';

const GroupTypeOptions = [
  { label: <Translate id="local" />, value: GroupType.local },
  { label: <Translate id="sync" />, value: GroupType.sync },
  { label: <Translate id="user_attributes" />, value: GroupType.userAttributes },
];

/** The id of the form that the save button submits. */
export const NAME_FORM = 'group-name-form';

/** A group's type is final. */
export function NameAndType() {
  // A state id of 0 marks a new group. For any other id the type select is disabled, while the
  // name stays editable.
  const { state, setState } = useGroupModalContext();
  return (
    <DialogForm id={NAME_FORM}>
      <Input
        required
        padded
        label={<Translate id="group_name" />}
        autoFocus
        value={state.name}
        onChange={({ target }) => setState((latest) => ({ ...latest, name: target.value }))}
      />
      <Select
        padded
        label={<Translate id="what_type_of_group_is_this" />}
        disabled={state.id !== 0}
        options={GroupTypeOptions}
        value={state.type}
        onChange={({ target }) =>
          setState((latest) => ({ ...latest, type: target.value as GroupType }))
        }
      />
    </DialogForm>
  );
}
