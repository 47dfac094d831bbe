import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { type PhraseId, useTranslate } from 'app/_translate';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

interface GroupListFilterProps {
  value: string;
  onChange: (text: string) => void;
}

/** The server filters by this text. */
export function GroupListFilter(props: GroupListFilterProps) {
  const label = useTranslate({ id: 'filter' });
  return <DebouncedClearableInput searchLabel={label} {...props} />;
}

interface ListBoxProps {
  labelId: PhraseId;
  /** What the rest of the dialog takes up, in rem. */
  reservedHeight?: number;
  children: ReactNode;
}

/** Scrolls a dialog's list. */
export function ListBox({ labelId, reservedHeight = 28, children }: ListBoxProps) {
  const label = useTranslate({ id: labelId });
  return (
    <Scroller
      role="group"
      aria-label={label}
      tabIndex={0}
      style={{ maxHeight: `max(12rem, calc(100dvh - ${reservedHeight}rem))` }}
    >
      {children}
    </Scroller>
  );
}

interface EntryCardProps {
  picture: ReactNode;
  /** One line each. */
  lines: ReactNode[];
  /** At the right. */
  action?: ReactNode;
}

/** A member, room or plugin in a group's list. */
export const EntryCard = ({ picture, lines, action }: EntryCardProps) => (
  <ListItem border>
    <Row>
      {picture}
      <Texts>{lines}</Texts>
      {action}
    </Row>
  </ListItem>
);

/** A card's line of text, cut if it is too long. */
export const CutLine = styled(T6.withComponent('div'))`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/** The padding keeps the cards' shadows and focus rings inside the scrolling area. */
const Scroller = styled.div`
  overflow-y: auto;
  margin: 0 -0.375rem;
  padding: 0.375rem;
  border-radius: 0.375rem;
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
`;

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  min-height: 2.5rem;
  padding: 0.375rem 0.5rem;
`;

const Texts = styled.div`
  flex: 1;
  min-width: 0;
`;
