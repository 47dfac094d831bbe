/*
 * Draws a dashed frame and a small badge over an element while the theme is being edited. The
 * frame swallows clicks meant for the element, and the badge opens the show/hide dialog with the
 * element's id and current setting. Both are positioned absolutely, so they rely on
 * `ShowHideWrapper` giving its block a relative position in edit mode.
 */
import { faDroplet, faEyeSlash } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import type { ShowHideRecord } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { type MouseEvent, useState } from 'react';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';

interface EditMarksProps {
  /**
   * Also spoken as part of the badge's label, which tells apart the badges of several elements.
   */
  id: string;
  setting?: ShowHideRecord;
  isInner: boolean;
}

/** The wrapped element may be a link or be inside a control, which must not get the click. */
function stopEvent(event: MouseEvent) {
  // Cancels the browser's own response, such as following a link or, on a right-click, opening the
  // context menu.
  event.preventDefault();
  event.stopPropagation();
}

/** Edit overlay for an element that can be hidden and styled. A right-click dismisses it. */
export default function EditMarks({ id, setting, isInner }: EditMarksProps) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'show_hide_theme_settings' });
  // Local to this mount: the marks return when the component mounts again, for instance when
  // changed custom CSS gives the wrapper's block a new key.
  const [isRemoved, setRemoved] = useState(false);
  // Must stay below the hooks, whose order may not change between renders.
  if (isRemoved) return null;

  const edit = (event: MouseEvent) => {
    stopEvent(event);
    openModal(ModalType.showHide, { title }, { id, setting });
  };
  const remove = (event: MouseEvent) => {
    stopEvent(event);
    setRemoved(true);
  };
  // The badge's higher z-index keeps it clickable above the frame. Only the frame handles a
  // right-click.
  return (
    <>
      <Frame isInner={isInner} onClick={stopEvent} onContextMenu={remove} />
      <Badge type="button" isInner={isInner} aria-label={`${title}: ${id}`} onClick={edit}>
        <SmallIcon icon={faEyeSlash} size={1} />
        <SmallIcon icon={faDroplet} size={1} />
      </Badge>
    </>
  );
}

interface Placement {
  isInner: boolean;
}

/**
 * Keeps `isInner` from being written to the DOM element as an attribute.
 */
const withoutPlacement = { shouldForwardProp: (name: string) => name !== 'isInner' };

/** A white border with a dark outline, visible on both light and dark elements. */
const Frame = styled('div', withoutPlacement)<Placement>`
  position: absolute;
  inset: ${({ isInner }) => (isInner ? '4px' : '-4px')};
  z-index: 1;
  border: 2px dashed #ffffff;
  box-shadow: 0 0 0 1px rgba(0, 0, 0, 0.5);
  border-radius: 0.375rem;

  &:hover {
    background: rgba(0, 0, 0, 0.1);
  }
`;

/**
 * Inner placement centres the badge on the element; outer placement puts it at the corner of the
 * frame, which extends the same 4px.
 */
const Badge = styled('button', withoutPlacement)<Placement>`
  position: absolute;
  ${({ isInner }) =>
    isInner
      ? { top: '50%', left: '50%', transform: 'translate(-50%, -50%)' }
      : { top: '-4px', right: '-4px' }}
  z-index: 2;
  display: flex;
  padding: 0 0.125rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
  cursor: pointer;
`;

const SmallIcon = styled(Icon)`
  font-size: 0.7rem;
`;
