import { faUndo } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import type { EditedFile } from './FileItem';

interface UndoProps {
  fileItem: EditedFile;
  onClick: (id: number) => void;
}

/** Stands in for a removed file, and restores it on click. */
export function Undo({ fileItem: { id, name }, onClick }: UndoProps) {
  const text = useTranslate({ id: 'attachment_removed' });
  const title = useTranslate({ id: 'attachment_restore', extraProps: { name } });
  return (
    <Button
      tertiary
      withBorder
      padded
      data-takes-focus
      text={text}
      title={title}
      rightIcon={faUndo}
      onClick={() => onClick(id)}
    />
  );
}
