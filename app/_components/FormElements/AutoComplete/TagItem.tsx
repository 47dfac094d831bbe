import { faTimes, faTriangleExclamation } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { errorTextColor } from 'lib/theme/readableOn';
import type { ComponentProps, MouseEvent } from 'react';
import { AutoCompleteOption } from './AutoCompleteOption';

interface TagItemProps extends ComponentProps<'div'> {
  entry: SearchEntity;
  /** The entry is text that stands for nobody. */
  isUnmatched: boolean;
  /** Undefined if the entry can't be removed. */
  onDelete?: (event: MouseEvent) => void;
}

/** The chip for a selected entry. */
export function TagItem({ entry, isUnmatched, onDelete, ...rest }: TagItemProps) {
  const removeText = useTranslate({ id: 'remove' });
  const unmatchedText = useTranslate({ id: 'picker_unmatched' });
  return (
    <Chip {...rest} draggable={false} isUnmatched={isUnmatched}>
      {isUnmatched && <Glyph icon={faTriangleExclamation} />}
      <AutoCompleteOption option={entry} listOption={false} />
      {isUnmatched && <span>({unmatchedText})</span>}
      {onDelete && (
        <Cross
          type="button"
          tabIndex={-1}
          aria-label={`${removeText}: ${entry.label}`}
          onClick={onDelete}
        >
          <Glyph icon={faTimes} />
        </Cross>
      )}
    </Chip>
  );
}

const Chip = styled('div', { shouldForwardProp: (name) => name !== 'isUnmatched' })<{
  isUnmatched: boolean;
}>`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  max-width: calc(100% - 0.5rem);
  min-height: 1.75rem;
  padding: 0 0.5rem;
  border-radius: 0.375rem;
  ${({ isUnmatched, theme }) =>
    isUnmatched
      ? `border: 1px dashed; color: ${errorTextColor({ theme })};`
      : `background: ${theme.color.white};`}
  cursor: default;
  user-select: none;

  &:focus-visible {
    outline: 2px solid var(--accent);
  }
  &.sortable {
    cursor: move;
    touch-action: none;
  }
`;

const Cross = styled.button`
  margin: 0 -0.5rem 0 -0.25rem;
  padding: 0.375rem 0.5rem;
  border: 0;
  background: none;
  color: inherit;
  font-size: 0.875rem;
  cursor: pointer;
`;
