import { faFolderPlus } from '@fortawesome/free-solid-svg-icons';
import { FilterField } from 'app/_components/MenuRedesign/Shared/FilterField';
import { useTranslate } from 'app/_translate';
import { TopButton, TopRow } from 'app/navigation/Sidebar/TopRow';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useMenuEditorContext } from '../Context/MenuEditorContext';
import { useNestingRestrictedCategoryParents } from '../Hooks/useNestingRestrictedCategoryParents';
import { useOpenItemDialog } from '../Hooks/useOpenItemDialog';

/** The editor's search field, and the button that creates a category. */
export function Header() {
  const editor = useMenuEditorContext();
  const parentsOptions = useNestingRestrictedCategoryParents(editor);
  const create = useOpenItemDialog({ type: 'new', parentsOptions });
  const placeholder = useTranslate({ id: 'find_menu_items' });
  const label = useTranslate({ id: 'create_new_category' });
  return (
    <TopRow>
      <FilterField
        placeholder={placeholder}
        inputRef={editor.inputFilterRef}
        filterActive={editor.filterActive}
        onFilterChange={editor.onFilterChange}
        onFocus={editor.onFilterFocus}
        onClear={editor.onFilterClear}
      />
      {editor.hasMenu && (
        <CreateButton type="button" title={label} onClick={create}>
          <Glyph icon={faFolderPlus} />
        </CreateButton>
      )}
    </TopRow>
  );
}

const CreateButton = styled(TopButton)`
  margin-left: 0.375rem;
`;
