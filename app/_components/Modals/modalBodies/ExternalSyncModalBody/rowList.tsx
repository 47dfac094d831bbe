import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { type ReactNode, useEffect, useRef } from 'react';
import { Action, LeftAction } from '../actions';
import type { useEditedRows } from './useEditedRows';

interface RowListProps
  extends Pick<ReturnType<typeof useEditedRows>, 'isValid' | 'isSaving' | 'save'> {
  addText: string;
  onAdd: () => void;
  /** What leads elsewhere, beside the button that saves. */
  aside?: ReactNode;
  children: ReactNode;
}

/** A list that is edited in a tab, with the buttons that add a row and save them all. */
export function RowList({ isValid, isSaving, save, addText, onAdd, ...list }: RowListProps) {
  const { translate } = useTranslation();
  return (
    <>
      <Rows>{list.children}</Rows>
      {isValid && <LeftAction secondary rightIcon={faPlus} text={addText} onClick={onAdd} />}
      <Footer>
        {list.aside}
        <Action
          rightIcon={faSave}
          text={translate('save_text')}
          loading={isSaving}
          onClick={save}
        />
      </Footer>
    </>
  );
}

const Rows = styled.ul`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
  max-height: 70vh;
  margin: 0;
  /* Room for focus rings, which the scroll box would clip. */
  padding: 0.75rem 0.375rem;
  overflow: hidden auto;
  list-style: none;

  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    max-height: 55vh;
  }
`;

interface RowProps {
  isIncomplete: boolean;
  className?: string;
  children: ReactNode;
}

/**
 * One row: its fields side by side, or below each other on a phone, and an icon at the end. It
 * scrolls into view when it becomes incomplete.
 */
export function Row({ isIncomplete, ...rest }: RowProps) {
  const row = useRef<HTMLLIElement>(null);
  useEffect(() => {
    if (!isIncomplete || !row.current) return;
    scrollIntoView(row.current);
    // The button that added this row disappears with the focus.
    if (isFocusLost()) row.current.querySelector<HTMLElement>('[role=combobox]')?.focus();
  }, [isIncomplete]);
  return <Fields ref={row} {...rest} />;
}

const Fields = styled.li`
  display: grid;
  grid-template-columns: minmax(0, 1fr) minmax(0, 1fr) auto 2.5rem;
  align-items: end;
  gap: 0.5rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${neutral(50)};

  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    grid-template-columns: minmax(0, 1fr) 2.5rem;
    > :not(:last-child) {
      grid-column: 1;
    }
    > :last-child {
      grid-area: 1 / 2;
    }
  }
`;

/** A value that can't be changed, as high as the fields beside it. */
export const FixedText = styled(T6)`
  display: block;
  margin-top: 0.25rem;
  padding: 0 0.5rem;
  line-height: 2.5rem;
  overflow-wrap: anywhere;
`;

const Footer = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 0.75rem;
  padding: 0.75rem 0.375rem 0;
  border-top: 1px solid ${neutral(200)};
`;
