import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { Label } from 'app/_components/FormElements/Label';
import { Translate, useTranslate } from 'app/_translate';
import type { ShowHideEntry } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { useId } from 'react';

interface ShowHideEntriesProps {
  label: string;
  entries: readonly ShowHideEntry[];
  onChange: (entries: ShowHideEntry[]) => void;
}

/** The members and groups on one list of a show/hide setting. They can be taken off it. */
export function ShowHideEntries({ label, entries, onChange }: ShowHideEntriesProps) {
  const labelId = useId();
  const removeText = useTranslate({ id: 'remove' });
  const remove = (entry: ShowHideEntry) => onChange(entries.filter((other) => other !== entry));
  return (
    <div>
      <Label id={labelId}>{label}</Label>
      <List aria-labelledby={labelId}>
        {entries.map((entry) => {
          const name = nameOf(entry);
          return (
            <Chip key={`${entry.type}-${entry.id}`}>
              {name}
              <Cross
                type="button"
                aria-label={`${removeText}: ${name}`}
                onClick={() => remove(entry)}
              >
                <Glyph icon={faTimes} />
              </Cross>
            </Chip>
          );
        })}
        {entries.length === 0 && (
          <li>
            <Translate id="nobody" />
          </li>
        )}
      </List>
    </div>
  );
}

/** Settings keep only who it is, not what they are called. */
const nameOf = ({ type, id }: ShowHideEntry) =>
  type === 'user' ? `userId: ${id}` : `Group: ${id}`;

const List = styled(T6.withComponent('ul'))`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem;
  box-sizing: border-box;
  margin: 0.25rem 0 0;
  padding: 0.5rem;
  min-height: 2.5rem;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.inner};
  background: ${({ theme }) => theme.color.neutral[100]};
  list-style: none;
`;

const Chip = styled.li`
  display: flex;
  align-items: center;
  padding-left: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

const Cross = styled.button`
  padding: 0.25rem 0.5rem;
  border: 0;
  background: none;
  color: inherit;
  cursor: pointer;
`;
