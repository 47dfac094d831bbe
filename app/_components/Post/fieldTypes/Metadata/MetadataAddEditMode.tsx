/*
 * Edits name/value pairs in local state, which is filled once from the saved value and doesn't
 * follow it later. Rows send their edits up by item id, the handlers build a new array from them,
 * and an effect reports each new array to the parent.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { uuid } from 'app/_helpers/uuid';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { EditorProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';
import type { MetadataEntry } from './MetadataEntry';
import { type MetadataChange, MetadataItem } from './MetadataItem';

/**
 * The id is both the React key and the target of edits, so each blank row needs its own.
 */
const blankItem = (): MetadataEntry => ({ name: '', value: '', id: uuid() });

/** Edits name/value pairs. Reports the whole list on mount and after every change. */
export default function MetadataAddEditMode({
  label,
  savedValue,
  required,
  onChange,
  onPreset = onChange,
}: EditorProps) {
  // A saved empty array stays empty; only a value that is no array starts with a blank row.
  const [initial] = useState<MetadataEntry[]>(() =>
    Array.isArray(savedValue) ? savedValue : [blankItem()],
  );
  const [items, setItems] = useState(initial);
  const rows = useRef<HTMLDivElement>(null);
  const addButton = useRef<HTMLButtonElement>(null);
  const report = useEffectEvent((list: MetadataEntry[]) => {
    // Each edit makes a new array, so identity tells the untouched blank row from the user's
    // input, even if that was cleared again.
    const isPreset = list === initial && !Array.isArray(savedValue);
    (isPreset ? onPreset : onChange)(list);
  });
  useEffect(() => report(items), [items]);

  const add = () => {
    // Render at once, or the new row would not be in the DOM yet and the focus would land in the
    // row before it.
    flushSync(() => setItems([...items, blankItem()]));
    rows.current?.lastElementChild?.querySelector('input')?.focus();
  };
  const change = ({ itemId, newValue, type }: MetadataChange) =>
    setItems(items.map((item) => (item.id === itemId ? { ...item, [type]: newValue } : item)));
  const remove = ({ id }: MetadataEntry) => {
    setItems(items.filter((item) => item.id !== id));
    // The focused delete button vanishes with its row, so the focus needs a new place.
    addButton.current?.focus();
  };
  return (
    <>
      <Container padded label={label.input} required={required}>
        <div ref={rows}>
          {items.map((item) => (
            <MetadataItem key={item.id} item={item} onChange={change} onDelete={remove} />
          ))}
        </div>
        {!items.length && (
          <Empty>
            <Translate id="no_metadata_label" />
          </Empty>
        )}
      </Container>
      <Actions>
        <Button
          ref={addButton}
          secondary
          width="auto"
          leftIcon={faPlus}
          text={<Translate id="add_more" />}
          onClick={add}
        />
      </Actions>
    </>
  );
}

const Empty = styled(ValueLine)`
  text-align: center;
`;

const Actions = styled.div`
  display: flex;
  justify-content: flex-end;
`;
