import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface FilePickerProps {
  text: ReactNode;
  /** Media types, such as "image/*". */
  accept?: string;
  onPick: (file: File) => void;
}

/** A button that opens the system's file picker. A file can be dropped on it too. */
export function FilePicker({ text, accept, onPick }: FilePickerProps) {
  const { getRootProps, getInputProps, open } = useUniversalDropzone({
    accept,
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
