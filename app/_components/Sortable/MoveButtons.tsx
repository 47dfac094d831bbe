import {
  faArrowDown,
  faArrowLeft,
  faArrowRight,
  faArrowUp,
} from '@fortawesome/free-solid-svg-icons';
import { Popover } from 'app/_components/Popover';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { IconDefinition } from 'lib/components/Glyph';
import { stackingLevels, styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { SyntheticEvent } from 'react';

/** Where the buttons show, and whether the list runs sideways there. */
export interface Place {
  top: number;
  left: number;
  isRow: boolean;
}

/** Above the handle. */
export function placeOf(element: Element, handle = element): Place {
  const { top, left, width } = handle.getBoundingClientRect();
  const own = element.getBoundingClientRect();
  const isBeside = (other: Element) => {
    const box = other.getBoundingClientRect();
    return box.height > 0 && box.top < own.bottom && own.top < box.bottom;
  };
  // While a drag ends, its placeholder is still there.
  const others = element.parentElement?.querySelectorAll(':scope > :not([data-dnd-placeholder])');
  const isRow = [...(others ?? [])].some((other) => other !== element && isBeside(other));
  return { top, left: left + width / 2, isRow };
}

interface MoveButtonsProps {
  place: Place;
  name: string;
  isFirst: boolean;
  isLast: boolean;
  onMove: (step: -1 | 1) => void;
  onClose: () => void;
}

/** React hands events on to what the list stands in, such as a picker, which would react to them. */
const keepInside = (event: SyntheticEvent) => event.stopPropagation();

/**
 * Moves an item by single presses, for members who can't drag. The buttons stay where they are while
 * the item moves, so that pressing again needs no new aim.
 */
export function MoveButtons({ place, name, isFirst, isLast, onMove, onClose }: MoveButtonsProps) {
  const { translate } = useTranslation();
  const button = (step: -1 | 1, label: PhraseId, icon: IconDefinition, isAtEnd: boolean) => (
    <Button
      tertiary
      center
      width="2.5rem"
      rightIcon={icon}
      title={translate(label, { name })}
      aria-disabled={isAtEnd}
      onClick={() => !isAtEnd && onMove(step)}
    />
  );
  return (
    <Layer
      open
      onClose={onClose}
      anchorReference="anchorPosition"
      anchorPosition={place}
      transformOrigin={{ vertical: 'bottom', horizontal: 'center' }}
      transitionDuration={0}
      onClick={keepInside}
      onMouseDown={keepInside}
      onKeyDown={keepInside}
    >
      <Pair role="group" aria-label={name}>
        {button(-1, 'sort_earlier', place.isRow ? faArrowLeft : faArrowUp, isFirst)}
        {button(1, 'sort_later', place.isRow ? faArrowRight : faArrowDown, isLast)}
      </Pair>
    </Layer>
  );
}

const Layer = styled(Popover)`
  z-index: ${stackingLevels.menu} !important;
`;

const Pair = styled.div`
  display: flex;
  gap: 0.25rem;
  padding: 0.25rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[700]};
`;
