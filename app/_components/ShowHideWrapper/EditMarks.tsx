import { faDroplet, faEyeSlash } from '@fortawesome/free-solid-svg-icons';
import { ModalType, useModal } from 'app/_components/Modals';
import { useTranslate } from 'app/_translate';
import type { ShowHideRecord } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { type MouseEvent, useState } from 'react';

interface EditMarksProps {
  id: string;
  setting?: ShowHideRecord;
  isInner: boolean;
}

/** The element below may be a link or sit in a control. */
function keepToMarks(event: MouseEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/** Marks an element that can be hidden and styled. A right-click frees the element for use. */
export default function EditMarks({ id, setting, isInner }: EditMarksProps) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'show_hide_theme_settings' });
  const [isRemoved, setRemoved] = useState(false);
  if (isRemoved) return null;

  const edit = (event: MouseEvent) => {
    keepToMarks(event);
    openModal(ModalType.showHide, { title }, { id, setting });
  };
  const remove = (event: MouseEvent) => {
    keepToMarks(event);
    setRemoved(true);
  };
  return (
    <>
      <Frame isInner={isInner} onClick={keepToMarks} onContextMenu={remove} />
      <Badge type="button" isInner={isInner} aria-label={`${title}: ${id}`} onClick={edit}>
        <SmallIcon icon={faEyeSlash} size={1} />
        <SmallIcon icon={faDroplet} size={1} />
      </Badge>
    </>
  );
}

interface Place {
  isInner: boolean;
}

const withoutPlace = { shouldForwardProp: (name: string) => name !== 'isInner' };

/** It lies on light and dark elements, so its line has both colours. */
const Frame = styled('div', withoutPlace)<Place>`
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

const Badge = styled('button', withoutPlace)<Place>`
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
