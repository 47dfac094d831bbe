import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode, SyntheticEvent } from 'react';
import { Action, Actions } from '../actions';
import type { useEditMenuItem } from './useEditMenuItem';

interface ItemFormProps {
  form: ReturnType<typeof useEditMenuItem>;
  canRename?: boolean;
  canNest?: boolean;
  canSave?: boolean;
  /** A second button, beside Save. */
  children?: ReactNode;
}

/** The name and position of a menu item. */
export function ItemForm({
  form,
  canRename = false,
  canNest = true,
  canSave = true,
  children,
}: ItemFormProps) {
  const submit = (event: SyntheticEvent) => {
    event.preventDefault();
    if (canSave) form.onSave();
  };
  return (
    <form onSubmit={submit}>
      <Fields>
        <Input
          label={<Translate id="name" />}
          value={form.nameValue}
          disabled={!canRename}
          autoFocus={canRename}
          onChange={form.onInputChange}
        />
        {canNest && (
          <Select
            label={<Translate id="menu_item_parent" />}
            options={form.parentsOptions}
            value={form.parentValue}
            onChange={form.onParentChange}
          />
        )}
        <Select
          label={<Translate id="menu_sort_after" />}
          options={form.sortAfterOptions}
          value={form.sortAfterValue}
          onChange={form.onSortAfterChange}
        />
      </Fields>
      <Buttons>
        {children}
        {canSave && <Action text={<Translate id="save" />} />}
      </Buttons>
    </form>
  );
}

const Fields = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;

/** Keeps its height while Save is hidden, so that the dialog doesn't jump at the first letter. */
const Buttons = styled(Actions)`
  min-height: 2.5rem;
`;
