import { faAngleDown, faAngleRight } from '@fortawesome/free-solid-svg-icons';
import {
  StyledContainer,
  StyledHeading,
  StyledIcon,
  StyledInnerContainer,
} from 'app/_components/MenuRedesign/Shared/rows';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { useToggleCategoryOpenState } from 'app/vantor/hooks/menu/mutations/useToggleCategoryOpenState';
import { Glyph } from 'lib/components/Glyph';
import { useMenuContext } from '../Context/MenuContext';
import { CreateButton } from './CreateButton';
import type { NodeProps } from './TreeNode';

const getAngleIcon = ({ isOpen }: { isOpen: boolean }) => (isOpen ? faAngleDown : faAngleRight);

/** The heading of a category, which opens and closes it. */
export function CategoryNode({ data, isOpen, isActive, labelId, item }: NodeProps) {
  const { id, name, allowCreate, creationType } = data;
  const isExpanded = useDrawerContext()?.isExpanded ?? true;
  const { setCategoryOpen } = useMenuContext();
  const { toggle } = useToggleCategoryOpenState({ id, isOpen: !isOpen });
  return (
    <StyledContainer
      {...item}
      aria-expanded={isOpen}
      onClick={() => {
        setCategoryOpen(id, !isOpen);
        // If saving fails, the local state still applies until the page is reloaded.
        void toggle();
      }}
    >
      <StyledInnerContainer>
        <StyledIcon>
          <Glyph
            icon={getAngleIcon({ isOpen })}
            style={{ fontSize: isExpanded ? '1rem' : '1.3rem' }}
          />
        </StyledIcon>
        <StyledHeading id={labelId}>{name}</StyledHeading>
      </StyledInnerContainer>
      {allowCreate && isExpanded && (
        <CreateButton categoryId={id} creationType={creationType} isActive={isActive} />
      )}
    </StyledContainer>
  );
}
