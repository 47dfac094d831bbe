import { faSpinner, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { Button } from 'lib/ui';
import type { MouseEvent } from 'react';

interface RemoveButtonProps {
  /** What it removes. */
  name: string;
  /** Shows a spinner, and ignores clicks. */
  loading?: boolean;
  onClick: () => void;
}

/** A bin at the end of a card. A click on it is no click on the card. */
export function RemoveButton({ name, loading = false, onClick }: RemoveButtonProps) {
  const label = useTranslate({ id: 'remove_named', extraProps: { name } });
  const remove = (event: MouseEvent) => {
    event.stopPropagation();
    if (!loading) onClick();
  };
  return (
    <Button
      tertiary
      width="2.5rem"
      aria-label={label}
      leftIconComponent={<Glyph icon={loading ? faSpinner : faTrashCan} spin={loading} />}
      onClick={remove}
    />
  );
}
