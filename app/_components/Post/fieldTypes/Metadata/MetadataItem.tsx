/*
 * Renders the two inputs of a pair and its delete button. It holds no state: values come from the
 * item, and edits and deletions go to the parent, which must pass the changed item back.
 */
import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Translate, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { MetadataEntry } from './MetadataEntry';

/**
 * These strings are property names of the entry, translation ids and React keys at once, and their
 * order is that of the inputs.
 */
const PARTS = ['name', 'value'] as const;

export interface MetadataChange {
  itemId: string;
  newValue: string;
  /**
   * Comes down to 'name' or 'value', so an edit can't overwrite the id.
   */
  type: (typeof PARTS)[number];
}

interface MetadataItemProps {
  item: MetadataEntry;
  onChange: (change: MetadataChange) => void;
  onDelete: (item: MetadataEntry) => void;
}

/** One row of the metadata editor. */
export function MetadataItem({ item, onChange, onDelete }: MetadataItemProps) {
  // A plain string, since an aria-label can't hold an element.
  const remove = useTranslate({ id: 'remove' });
  return (
    <Row>
      {PARTS.map((type) => (
        <Input
          key={type}
          label={<Translate id={type} />}
          value={item[type]}
          onChange={({ target }) => onChange({ itemId: item.id, newValue: target.value, type })}
        />
      ))}
      <Button
        center
        tertiary
        type="button"
        width="2.5rem"
        aria-label={`${remove} ${item.name}`.trim()}
        onClick={() => onDelete(item)}
      >
        <Glyph icon={faTrashCan} />
      </Button>
    </Row>
  );
}

const Row = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) minmax(0, 1fr) auto;
  align-items: end;
  gap: 0.5rem;

  & + & {
    margin-top: 0.5rem;
  }
`;
