import { Sortable } from 'app/_components/Sortable/Sortable';
import { styled } from 'lib/styling';
import { memo, useCallback, useRef } from 'react';
import { flushSync } from 'react-dom';
import type { EditedField, FieldId } from '../FormBuilderContext/editedForm';
import { useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { useFormFieldsState } from '../FormBuilderContext/formHooks';
import { GlidingRows } from '../GlidingRows';
import { CreateFieldTemplate } from './CreateFieldTemplate';
import { FormFieldCard, type FormFieldCardProps } from './FormFieldCard';

/** A card for each field, sorted by dragging. */
export function FormEditorFields() {
  const { formFields, shouldReset } = useFormFieldsState();
  const setFormState = useSetFormState();
  const list = useRef<HTMLDivElement>(null);

  const sort = useCallback(
    (sorted: EditedField[]) =>
      setFormState((form) => ({
        ...form,
        fields: sorted.flatMap(({ id }) => form.fields.find((field) => field.id === id) ?? []),
      })),
    [setFormState],
  );
  const remove = useCallback(
    ({ fieldId }: { fieldId: FieldId }) => {
      const buttons = () => [...(list.current?.querySelectorAll('button') ?? [])];
      const focused = buttons().findIndex((button) => button.matches(':focus'));
      flushSync(() =>
        setFormState((form) => ({
          ...form,
          fields: form.fields.filter(({ id }) => id !== fieldId),
        })),
      );
      // The next card's button takes over the focus. Safari doesn't focus a clicked one.
      if (focused >= 0) (buttons()[focused] ?? buttons().at(-1))?.focus();
    },
    [setFormState],
  );
  return (
    <CreateFieldTemplate ref={list}>
      <Cards ids={formFields.map(({ id }) => id)} disabled={!shouldReset}>
        {/* Adding or removing a field closes all cards. */}
        <SortableCards
          key={formFields.length}
          fields={formFields}
          onSort={sort}
          onRemove={remove}
        />
      </Cards>
    </CreateFieldTemplate>
  );
}

interface SortableCardsProps extends Pick<FormFieldCardProps, 'onRemove'> {
  fields: EditedField[];
  onSort: (sorted: EditedField[]) => void;
}

/** Only renders again when the order changes, since each card follows its own field. */
const SortableCards = memo(
  ({ fields, onSort, onRemove }: SortableCardsProps) => (
    <Sortable items={fields} getLabel={({ name }) => name} onSort={onSort}>
      {({ id }, { ref, handleRef }) => (
        <div ref={ref} data-field-id={typeof id === 'number' ? id : undefined}>
          <FormFieldCardById fieldId={id} handleRef={handleRef} onRemove={onRemove} />
        </div>
      )}
    </Sortable>
  ),
  (before, { fields }) => fields.every(({ id }, index) => id === before.fields[index]?.id),
);

function FormFieldCardById({
  fieldId,
  ...card
}: Omit<FormFieldCardProps, 'field'> & { fieldId: FieldId }) {
  const field = useFormFieldsState().formFields.find(({ id }) => id === fieldId);
  return field && <FormFieldCard field={field} {...card} />;
}

const Cards = styled(GlidingRows)`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;
