import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useMenuEditorContext } from '../Context/MenuEditorContext';
import type { CategoryParents } from '../model/categoryParents';
import { MENU_ROOT, TOP } from '../model/containers';

const titles = {
  new: 'create_new_category',
  category: 'edit_category',
  landing: 'edit_landing_zone',
  link: 'edit_link',
} satisfies Record<string, PhraseId>;

interface ItemDialog {
  type: keyof typeof titles;
  /** Empty for a new category. */
  id?: string;
  /** Defaults to all categories. */
  parentsOptions?: CategoryParents;
}

/** Returns a callback that opens the dialog for an item. */
export function useOpenItemDialog({ type, id = '', parentsOptions }: ItemDialog) {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const { menuItems, categoryParents, onUpdateMenuItem, onRemoveCategoryItem } =
    useMenuEditorContext();
  const item = menuItems[id];
  return () =>
    openModal(
      ModalType.editMenuItem,
      { title: translate(titles[type]), width: '21.875rem' },
      {
        type,
        id,
        name: item?.value ?? '',
        parent: item?.parent ?? MENU_ROOT,
        sortAfter: item?.sortAfter ?? TOP,
        immutable: item?.immutable ?? false,
        nestable: item?.nestable ?? true,
        parentsOptions: parentsOptions ?? categoryParents,
        menuItems,
        onUpdateMenuItem,
        onRemoveCategoryItem,
      },
    );
}
