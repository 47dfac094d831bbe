import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

/** A button that opens the system's file picker. A file can be dropped on it too. */
export function FilePicker({ text, onPick }: { text: ReactNode; onPick: (file: File) => void }) {
  const { getRootProps, getInputProps, open } = useUniversalDropzone({
    noClick: true,
    noKeyboard: true,
    callback: ([file]) => file && onPick(file),
  });
  return (
    <div {...getRootProps()} style={{ flex: 1, minWidth: 0 }}>
      <input {...getInputProps()} />
      <Button secondary type="button" rightIcon={faUpload} onClick={open}>
        <Text>{text}</Text>
      </Button>
    </div>
  );
}

/** File names can be long. */
const Text = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
