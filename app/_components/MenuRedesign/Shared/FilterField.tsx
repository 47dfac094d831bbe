import { faBars, faSearch, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { Ref } from 'react';
import { sidebarColor } from './sidebarColors';

/** Resets the input's own styles, including hover and focus: the surrounding box has them. */
const bare = { background: 'none', boxShadow: 'none', color: sidebarColor('text') };

interface FilterFieldProps {
  placeholder: string;
  inputRef: Ref<HTMLInputElement>;
  filterActive: boolean;
  onFilterChange: (text: string) => void;
  onFocus: () => void;
  onClear: () => void;
  /** False in the collapsed sidebar. */
  isExpanded?: boolean;
}

/** Filters a menu tree. The input is uncontrolled. */
export function FilterField({ placeholder, isExpanded = true, ...filter }: FilterFieldProps) {
  const { onFilterChange, onFocus, inputRef, onClear, filterActive } = filter;
  const clear = useTranslate({ id: 'clear_search' });
  /** The clear button unmounts once the filter is empty, so move focus back to the input. */
  const clearAndFocus = () => {
    onClear();
    onFocus();
  };
  return (
    <Box role="search" aria-label={placeholder}>
      <FieldButton type="button" tabIndex={-1} aria-label={placeholder} onClick={onFocus}>
        <Glyph icon={faBars} />
        <Magnifier icon={faSearch} />
      </FieldButton>
      <Input
        placeholder={placeholder}
        inputRef={inputRef}
        // Keeps the text out of the collapsed sidebar.
        style={{ ...bare, paddingLeft: isExpanded ? 0 : '0.5rem' }}
        onChange={({ target }) => onFilterChange(target.value)}
      />
      {filterActive && (
        <FieldButton type="button" title={clear} onClick={clearAndFocus}>
          <Glyph icon={faTimesCircle} />
        </FieldButton>
      )}
    </Box>
  );
}

const Box = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  min-width: 7rem;
  height: 2.25rem;
  margin-left: 0.5rem;
  border-radius: 0.4rem;
  background: ${sidebarColor('field')};
  &:hover {
    background: ${sidebarColor('fieldHover')};
  }
  &:has(input:focus) {
    outline: 2px solid ${sidebarColor('text')};
  }
`;

/** Centred above the menu's icons, also in the collapsed sidebar. */
const FieldButton = styled.button`
  position: relative;
  flex: none;
  width: 2.375rem;
  height: 100%;
  padding: 0;
  border: 0;
  background: none;
  color: ${sidebarColor('icon')};
  font-size: 1rem;
  cursor: pointer;
`;

const Magnifier = styled(Glyph)`
  position: absolute;
  right: 0.5rem;
  bottom: 0.5rem;
  color: ${sidebarColor('text')};
  font-size: 0.625rem;
`;
