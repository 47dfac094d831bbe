import { useState } from 'react';

interface Listed {
  id: number | string;
}

/**
 * A list whose records are edited in place. One that a colleague deletes stays where it was until its
 * form is closed, so that what was typed isn't gone before the save can say why it is refused.
 */
export function useListWithEdited<Item extends Listed>(listed: Item[]) {
  const [edited, setEdited] = useState<{ item: Item; index: number }[]>([]);
  const items = [...listed];
  for (const { item, index } of edited) {
    if (!listed.some(({ id }) => id === item.id)) items.splice(index, 0, item);
  }
  const onEditing = (item: Item, isEditing: boolean) =>
    setEdited((all) => {
      const others = all.filter((one) => one.item.id !== item.id);
      const index = items.findIndex(({ id }) => id === item.id);
      // One that was never listed is shown by whoever has added it.
      return isEditing && index >= 0
        ? [...others, { item, index }].sort((one, other) => one.index - other.index)
        : others;
    });
  return { items, onEditing };
}
