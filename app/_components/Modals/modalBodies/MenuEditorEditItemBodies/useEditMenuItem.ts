import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import type { SelectOption } from 'app/_components/FormElements/Select/Select';
import { MENU_EDIT_TOAST } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useWorkingCopy';
import type { CategoryParents } from 'app/_components/MenuRedesign/MenuEditor/model/categoryParents';
import { TOP } from 'app/_components/MenuRedesign/MenuEditor/model/containers';
import type { PlacedItems } from 'app/_components/MenuRedesign/MenuEditor/model/displayMenu';
import type { MenuItemUpdate } from 'app/_components/MenuRedesign/MenuEditor/model/editMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { MenuSection } from 'app/vantor/hooks/menu/MyMenu';

export interface EditedMenuItem {
  id: string;
  name: string;
  parent: string;
  sortAfter: string;
  immutable: boolean;
  nestable: boolean;
  parentsOptions: CategoryParents;
  menuItems: PlacedItems;
  onUpdateMenuItem: (update: MenuItemUpdate) => void;
  onRemoveCategoryItem: (update: MenuItemUpdate) => void;
}

interface FieldChange {
  target: { value: unknown };
}

function getUpdatedMessage({ parentValue, prevParent }: MenuItemUpdate): PhraseId {
  if (parentValue === prevParent) return 'menu_item_updated';
  return parentValue === MenuSection.hidden ? 'menu_item_hidden' : 'menu_item_moved';
}

/** The state and actions of the dialogs that edit one menu item. */
export function useEditMenuItem(item: EditedMenuItem) {
  const { id, name, parent, sortAfter, parentsOptions, menuItems } = item;
  const { fields, edit } = useEditedRecord(
    { nameValue: name, parentValue: parent, sortAfterValue: sortAfter },
    { name: `menu item ${id}` },
  );
  const { nameValue, parentValue, sortAfterValue } = fields;
  const { closeModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const optionFor = (value: string) => ({ value, label: menuItems[value]?.value ?? '' });
  /** A position inside a landing zone can't be chosen, but the field must still show it. */
  const showing = (current: string, options: SelectOption[]) =>
    options.some(({ value }) => value === current)
      ? options
      : [...options, { ...optionFor(current), disabled: true }];
  const siblings = parentsOptions.get(parentValue)?.children.filter((child) => child !== id);

  const update = {
    id,
    ...fields,
    prevName: name,
    prevParent: parent,
    prevSortAfter: sortAfter,
  };
  const finish = (message: PhraseId) => {
    closeModal();
    enqueueSnackbar(translate(message, { name: nameValue }), { key: MENU_EDIT_TOAST });
  };
  const moveItem = (move: MenuItemUpdate) => {
    item.onUpdateMenuItem(move);
    finish(getUpdatedMessage(move));
  };

  return {
    nameValue,
    onInputChange: ({ target }: FieldChange) => edit({ nameValue: String(target.value) }),
    parentValue,
    parentsOptions: showing(parentValue, [...parentsOptions.values()]),
    onParentChange: ({ target }: FieldChange) =>
      edit({ parentValue: String(target.value), sortAfterValue: TOP }),
    sortAfterValue,
    sortAfterOptions: showing(sortAfterValue, [
      { value: TOP, label: translate('menu_sort_top') },
      ...[...new Set(siblings)].map(optionFor),
    ]),
    onSortAfterChange: ({ target }: FieldChange) => edit({ sortAfterValue: String(target.value) }),
    onSave: () => moveItem(update),
    onMoveToHiddenSection: () => moveItem({ ...update, parentValue: MenuSection.hidden }),
    onRemove: () => {
      item.onRemoveCategoryItem(update);
      finish('menu_item_removed');
    },
  };
}
