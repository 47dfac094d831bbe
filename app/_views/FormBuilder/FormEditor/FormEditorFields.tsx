import { Sortable } from 'app/_components/Sortable/Sortable';
import { styled } from 'lib/styling';
import { useCallback, useRef } from 'react';
import { flushSync } from 'react-dom';
import type { FieldId } from '../FormBuilderContext/editedForm';
import { useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { useFormFieldsState } from '../FormBuilderContext/formHooks';
import { GlidingRows } from '../GlidingRows';
import { CreateFieldTemplate } from './CreateFieldTemplate';
import { FormFieldCard } from './FormFieldCard';

/** A card for each field, sorted by dragging. */
export function FormEditorFields() {
  const { formFields, setFormFields, shouldReset } = useFormFieldsState();
  const setFormState = useSetFormState();
  const list = useRef<HTMLDivElement>(null);

  const remove = useCallback(
    ({ fieldId }: { fieldId: FieldId }) => {
      const buttons = () => [...(list.current?.querySelectorAll('button') ?? [])];
      const position = buttons().findIndex((button) => button.matches(':focus'));
      flushSync(() =>
        setFormState((form) => ({
          ...form,
          fields: form.fields.filter(({ id }) => id !== fieldId),
        })),
      );
      // The next card's button takes over the focus.
      (buttons()[position] ?? buttons().at(-1))?.focus();
    },
    [setFormState],
  );
  return (
    <div ref={list}>
      <Cards ids={formFields.map(({ id }) => id)} disabled={!shouldReset}>
        <Sortable
          // Adding or removing a field closes all cards.
          key={formFields.length}
          items={formFields}
          getLabel={({ name }) => name}
          onSort={setFormFields}
        >
          {(field, { ref, handleRef }) => (
            <CreateFieldTemplate ref={ref} field={field}>
              <FormFieldCard field={field} handleRef={handleRef} onRemove={remove} />
            </CreateFieldTemplate>
          )}
        </Sortable>
      </Cards>
    </div>
  );
}

const Cards = styled(GlidingRows)`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;
