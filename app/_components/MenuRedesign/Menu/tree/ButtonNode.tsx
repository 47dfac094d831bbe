import { faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { StyledContainer, StyledPill } from 'app/_components/MenuRedesign/Shared/rows';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { useMenuContext } from '../Context/MenuContext';
import type { NodeProps } from './TreeNode';

/** The last row of a filtered list, which clears the filter. */
export function ButtonNode({ labelId, item }: NodeProps) {
  const showAllText = useTranslate({ id: 'menu_show_all' });
  const { onClear, onFocus } = useMenuContext();
  const isExpanded = useDrawerContext()?.isExpanded ?? true;
  const showAll = ({ detail: clicks }: MouseEvent) => {
    onClear();
    // Refocus the input for keyboard users only: on touch, the virtual keyboard would cover the
    // menu.
    if (clicks === 0) onFocus();
  };
  return (
    <Row {...item} title={showAllText} onClick={showAll}>
      {isExpanded ? (
        <StyledPill type="button" id={labelId} tabIndex={-1}>
          {showAllText}
        </StyledPill>
      ) : (
        <Cross type="button" id={labelId} tabIndex={-1} aria-label={showAllText}>
          <Glyph icon={faTimesCircle} />
        </Cross>
      )}
    </Row>
  );
}

const Row = styled(StyledContainer)`
  justify-content: center;
`;

const Cross = styled.button`
  width: 1.3rem;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font-size: 1.3rem;
  cursor: pointer;
`;
