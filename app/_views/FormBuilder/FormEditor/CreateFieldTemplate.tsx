import { faClone } from '@fortawesome/free-solid-svg-icons';
import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { type MouseEvent, type ReactNode, type Ref, useState } from 'react';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';

interface CreateFieldTemplateProps {
  ref?: Ref<HTMLDivElement>;
  /** The cards, each in an element with the field's id. */
  children: ReactNode;
}

const TEXT = 'input, textarea, [contenteditable]';

/**
 * Adds a context menu to the fields' cards, which makes a field a template. The server copies the
 * stored field, so the menu is missing while the form has unsaved changes.
 */
export function CreateFieldTemplate({ ref, children }: CreateFieldTemplateProps) {
  const { translate } = useTranslation();
  const isEdited = useFormBuilderContext()?.isEdited;
  const { openModal } = useModal();
  const [menu, setMenu] = useState<{ formFieldId: number; left: number; top: number }>();

  const open = (event: MouseEvent<HTMLElement>) => {
    const target = event.target instanceof Element ? event.target : null;
    const card = target?.closest<HTMLElement>('[data-field-id]');
    // Texts keep the browser's own menu, which can paste.
    if (isEdited || !card || target?.closest(TEXT)) return;
    event.preventDefault();
    const formFieldId = Number(card.dataset.fieldId);
    setMenu({ formFieldId, left: event.clientX, top: event.clientY });
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard's menu key works on the card's buttons
    <div ref={ref} onContextMenu={open}>
      {children}
      {menu && (
        <ActionMenu
          open
          anchorReference="anchorPosition"
          anchorPosition={menu}
          onClose={() => setMenu(undefined)}
          items={[
            {
              id: 'create-field-template',
              label: translate('field_to_template'),
              icon: faClone,
              onClick: () =>
                openModal(
                  ModalType.createFormFieldTemplate,
                  { title: translate('field_to_template_question') },
                  { formFieldId: menu.formFieldId },
                ),
            },
          ]}
        />
      )}
    </div>
  );
}
