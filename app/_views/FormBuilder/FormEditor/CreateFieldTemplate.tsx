import { faClone } from '@fortawesome/free-solid-svg-icons';
import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { ModalType, useModal } from 'app/_components/Modals';
import { type MouseEvent, type ReactNode, type Ref, useState } from 'react';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';

interface CreateFieldTemplateProps {
  field: EditedField;
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}

const TEXT = 'input, textarea, [contenteditable]';

/**
 * Adds a context menu to a field's card, which makes the field a template. The server copies the
 * stored field, so the menu is missing while the form has unsaved changes.
 */
export function CreateFieldTemplate({ field: { id }, ref, children }: CreateFieldTemplateProps) {
  const isEdited = useFormBuilderContext()?.isEdited;
  const { openModal } = useModal();
  const [position, setPosition] = useState<{ left: number; top: number }>();

  const open = (event: MouseEvent) => {
    // Texts keep the browser's own menu, which can paste.
    if (event.target instanceof Element && event.target.closest(TEXT)) return;
    event.preventDefault();
    setPosition({ left: event.clientX, top: event.clientY });
  };
  const isStored = typeof id === 'number' && !isEdited;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard's menu key works on the card's buttons
    <div ref={ref} onContextMenu={isStored ? open : undefined}>
      {children}
      {position && isStored && (
        <ActionMenu
          open
          anchorReference="anchorPosition"
          anchorPosition={position}
          onClose={() => setPosition(undefined)}
          items={[
            {
              id: 'create-field-template',
              label: 'Make form field into a template',
              icon: faClone,
              onClick: () =>
                openModal(
                  ModalType.createFormFieldTemplate,
                  { title: 'Create form field template ?' },
                  { formFieldId: id },
                ),
            },
          ]}
        />
      )}
    </div>
  );
}
