/*
 * Keeps a list of profile fields with a search text for each, and passes every change on to the
 * owner. The row handlers describe a change with the pure functions of `./profileFilter` and hand
 * it to `change`, which updates the ref, the state and the owner's callbacks in one go. The
 * initial props are read on mount only; after that the dialog's own copy leads.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { Translate } from 'app/_translate';
import {
  type ProfileFieldOption,
  useProfileFieldsDropdownOptions,
} from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';
import { styled } from 'lib/styling';
import { useRef, useState } from 'react';
import { Action, Actions, LeftAction } from '../actions';
import { Field } from './Field';
import {
  addField,
  hasField,
  type ProfileFilter,
  removeField,
  setSearchValue,
} from './profileFilter';

interface ProfileFieldFilterProps {
  initialSelectedFields: ProfileFilter['selectedFields'];
  initialSearchValues: ProfileFilter['searchValues'];
  onFieldsChange: (selectedFields: ProfileFilter['selectedFields']) => void;
  onSearchValuesChange: (searchValues: ProfileFilter['searchValues']) => void;
}

/** Filters members by profile fields. Every change is reported at once; "Confirm" only closes. */
export default function ProfileFieldFilterModalBody(props: ProfileFieldFilterProps) {
  const { closeModal } = useModal();
  const { data: options } = useProfileFieldsDropdownOptions();
  const [filter, change] = useProfileFilter(props);
  // The field added or picked last. Its row mounts with `isNew` set and so takes the focus, also
  // when it replaces another row.
  const [newest, setNewest] = useState<string>();
  const actions = useRef<HTMLDivElement>(null);
  // A field that already has a row can't be picked again. The rest relies on this: `value` is the
  // row's key and the key of its search text.
  const selectableFields = options.map((option) => ({
    ...option,
    disabled: hasField(filter, option.value),
  }));

  // With `replaced`, that row goes together with its text, and the new one joins at the end: rows
  // A, B with A replaced by C become B, C. Both steps are one change, so the owner never sees the
  // state between them. `field` is undefined when no unused option is left or the name matches
  // none.
  const add = (field: ProfileFieldOption | undefined, replaced?: string) => {
    if (!field) return;
    change((current) => addField(replaced ? removeField(current, replaced) : current, field));
    setNewest(field.value);
  };
  const remove = (name: string) => {
    change((current) => removeField(current, name));
    // The button that had the focus disappears with its row, so the focus moves to the first
    // button below the rows.
    actions.current?.querySelector('button')?.focus();
  };
  const named = (name: unknown) => options.find(({ value }) => value === name);

  return (
    <Body>
      {filter.selectedFields.map((field) => (
        <Field
          key={field.value}
          field={field}
          options={selectableFields}
          initialText={filter.searchValues[field.value]}
          isNew={field.value === newest}
          onPick={(name) => add(named(name), field.value)}
          onText={(text) => change((current) => setSearchValue(current, field.value, text))}
          onRemove={() => remove(field.value)}
        />
      ))}
      <Actions ref={actions}>
        <LeftAction
          tertiary
          rightIcon={faPlus}
          text={<Translate id="add_filter" />}
          onClick={() => add(options.find(({ value }) => !hasField(filter, value)))}
        />
        <Action text={<Translate id="confirm" />} onClick={closeModal} />
      </Actions>
    </Body>
  );
}

/** Reports from the handler, not from an effect: the last text arrives as the dialog unmounts. */
function useProfileFilter(owner: ProfileFieldFilterProps) {
  const [filter, setFilter] = useState({
    selectedFields: owner.initialSelectedFields,
    searchValues: owner.initialSearchValues,
  });
  // Two changes can come before the next render, and the second must build on the first. The
  // `filter` of a closure would still be the old one, while the ref is already up to date.
  const latest = useRef(filter);
  const change = (update: (current: ProfileFilter) => ProfileFilter) => {
    const before = latest.current;
    const next = update(before);
    latest.current = next;
    setFilter(next);
    // Compared by identity, so an update has to keep the half it leaves alone. `addField` keeps
    // `searchValues`, and just the fields are reported; `removeField` rebuilds both, and both are
    // reported. A late text for a removed row returns the same filter and reports nothing.
    if (next.selectedFields !== before.selectedFields) owner.onFieldsChange(next.selectedFields);
    if (next.searchValues !== before.searchValues) owner.onSearchValuesChange(next.searchValues);
  };
  return [filter, change] as const;
}

const Body = styled.div`
  width: 32rem;
  max-width: calc(100vw - 3rem);
`;
