import { faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { StyledContainer } from 'app/_components/MenuRedesign/Shared/rows';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { useMenuContext } from '../Context/MenuContext';
import type { NodeProps } from './TreeNode';

/** The last row of a filtered list, which clears the filter. */
export function ButtonNode({ data, labelId, item }: NodeProps) {
  const { onClear, onFocus } = useMenuContext();
  const isExpanded = useDrawerContext()?.isExpanded ?? true;
  const showAll = ({ detail: clicks }: MouseEvent) => {
    onClear();
    // Refocus the input for keyboard users only: on touch, the virtual keyboard would cover the
    // menu.
    if (clicks === 0) onFocus();
  };
  return (
    <Row {...item} onClick={showAll}>
      {isExpanded ? (
        <Pill type="button" id={labelId} tabIndex={-1}>
          {data.name}
        </Pill>
      ) : (
        <Cross type="button" id={labelId} tabIndex={-1} aria-label={data.name}>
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

const Pill = styled.button`
  width: 20rem;
  max-width: calc(100% - 1rem);
  height: 2rem;
  border: 1px solid ${sidebarColor('icon')};
  border-radius: 1rem;
  background: none;
  color: inherit;
  font: inherit;
  font-size: 0.875rem;
  font-weight: 600;
  cursor: pointer;
`;
