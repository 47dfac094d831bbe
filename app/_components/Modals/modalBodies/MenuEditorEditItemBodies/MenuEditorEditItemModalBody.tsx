import { Translate } from 'app/_translate';
import { MenuSection } from 'app/vantor/hooks/menu/MyMenu';
import { LeftAction } from '../actions';
import { ItemForm } from './ItemForm';
import { type EditedMenuItem, useEditMenuItem } from './useEditMenuItem';

function CreateNewCategory(item: EditedMenuItem) {
  const form = useEditMenuItem(item);
  return <ItemForm form={form} canRename canSave={form.nameValue !== ''} />;
}

function EditCategory(item: EditedMenuItem) {
  const form = useEditMenuItem(item);
  return (
    <ItemForm form={form} canRename={!item.immutable} canNest={item.nestable}>
      {!item.immutable && (
        <LeftAction secondary text={<Translate id="delete" />} onClick={form.onRemove} />
      )}
    </ItemForm>
  );
}

function EditLink(item: EditedMenuItem) {
  const form = useEditMenuItem(item);
  return (
    <ItemForm form={form}>
      {MenuSection.hidden in item.menuItems && (
        <LeftAction
          secondary
          text={<Translate id="hide_from_menu" />}
          onClick={form.onMoveToHiddenSection}
        />
      )}
    </ItemForm>
  );
}

/** Like a link, a landing zone can be moved and hidden but not renamed. */
const EditLanding = EditLink;

const typeMap = {
  new: CreateNewCategory,
  category: EditCategory,
  landing: EditLanding,
  link: EditLink,
};

/** Creates a category, or edits an item, in the menu editor's working copy. */
export default function MenuEditorEditItemModalBody({
  type,
  ...item
}: EditedMenuItem & { type: keyof typeof typeMap }) {
  const Variant = typeMap[type];
  return <Variant {...item} />;
}
