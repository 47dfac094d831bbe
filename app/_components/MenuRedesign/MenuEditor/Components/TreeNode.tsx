import { faAngleDown, faAngleRight } from '@fortawesome/free-solid-svg-icons';
import type { NodeProps } from 'app/_components/MenuRedesign/Menu/tree/TreeNode';
import {
  StyledBackground,
  StyledContainer,
  StyledEditIcon,
  StyledHeading,
  StyledIcon,
  StyledInnerContainer,
  StyledLabel,
  StyledPill,
} from 'app/_components/MenuRedesign/Shared/rows';
import { SidebarImageSvgIcon } from 'app/_components/MenuRedesign/Shared/SidebarImageSvgIcon';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { Translate, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { useMenuEditorContext } from '../Context/MenuEditorContext';
import { useNestingRestrictedCategoryParents } from '../Hooks/useNestingRestrictedCategoryParents';
import { useOpenItemDialog } from '../Hooks/useOpenItemDialog';

interface EditorNodeProps extends Omit<NodeProps, 'isSelected'> {
  toggle: () => void;
}

const bodies: Record<string, typeof LinkNode> = {
  Category: CategoryNode,
  Link: LinkNode,
  landingZone: LandingZoneNode,
  ClearButton: ButtonNode,
};

/** The body of an editor row, by the kind of its item. */
export function TreeNode(props: EditorNodeProps) {
  const Body = bodies[props.data.typeName] ?? PlainNode;
  return <Body {...props} />;
}

/** The row opens and closes the category; only the pencil edits it. */
function CategoryNode({ data, isOpen, isActive, toggle, labelId, item }: EditorNodeProps) {
  const { id, name } = data;
  const { categoryParents } = useMenuEditorContext();
  const parentsOptions = useNestingRestrictedCategoryParents({ categoryParents, selfId: id });
  const edit = useOpenItemDialog({ type: 'category', id, parentsOptions });
  return (
    <Row {...item} aria-expanded={isOpen} onClick={toggle}>
      <StyledBackground />
      <StyledInnerContainer>
        <StyledIcon>
          <Glyph icon={isOpen ? faAngleDown : faAngleRight} />
        </StyledIcon>
        <StyledHeading id={labelId}>{name}</StyledHeading>
      </StyledInnerContainer>
      <StyledEditIcon name={name} isActive={isActive} onClick={edit} />
    </Row>
  );
}

function LinkNode({ data, isActive, labelId, item }: EditorNodeProps) {
  const { id, name, svgIcon, iconUrl } = data;
  const edit = useOpenItemDialog({ type: 'link', id });
  return (
    <Row {...item} onClick={edit}>
      <StyledBackground />
      <StyledInnerContainer>
        <StyledIcon>
          <SidebarImageSvgIcon svgIcon={svgIcon} imgSrc={iconUrl} isExpanded />
        </StyledIcon>
        <StyledLabel id={labelId}>{name}</StyledLabel>
      </StyledInnerContainer>
      <StyledEditIcon name={name} isActive={isActive} onClick={edit} />
    </Row>
  );
}

function LandingZoneNode({ data: { id, name }, isActive, labelId, item }: EditorNodeProps) {
  const edit = useOpenItemDialog({ type: 'landing', id });
  return (
    <Row {...item} onClick={edit}>
      <StyledBackground />
      <StyledInnerContainer>
        <ZoneLabel id={labelId}>{name || <Translate id="landing_zone" />}</ZoneLabel>
      </StyledInnerContainer>
      <StyledEditIcon name={name} isActive={isActive} onClick={edit} />
    </Row>
  );
}

/** The last row of a filtered list, which clears the filter. */
function ButtonNode({ labelId, item }: EditorNodeProps) {
  const { onFilterClear, onFilterFocus } = useMenuEditorContext();
  const showAllText = useTranslate({ id: 'menu_show_all' });
  const showAll = ({ detail: clicks }: MouseEvent) => {
    onFilterClear();
    // Keyboard users only: on touch, the virtual keyboard would cover the tree.
    if (clicks === 0) onFilterFocus();
  };
  return (
    <StyledContainer
      {...item}
      title={showAllText}
      style={{ justifyContent: 'center' }}
      onClick={showAll}
    >
      <StyledPill type="button" id={labelId} tabIndex={-1}>
        {showAllText}
      </StyledPill>
    </StyledContainer>
  );
}

const PlainNode = ({ data, labelId, item }: EditorNodeProps) => (
  <StyledContainer {...item}>
    <StyledInnerContainer>
      <StyledLabel id={labelId}>{data.name}</StyledLabel>
    </StyledInnerContainer>
  </StyledContainer>
);

const Row = styled(StyledContainer)`
  @media (hover: hover) {
    &:hover {
      --row-filter: brightness(1.3);
    }
  }
`;

const ZoneLabel = styled(StyledLabel)`
  padding: 0.25rem 0.5rem;
  border: 1px dashed ${sidebarColor('icon')};
  border-radius: 0.375rem;
  text-align: center;
`;
