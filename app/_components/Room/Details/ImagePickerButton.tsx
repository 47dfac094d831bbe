import { useDropzone } from 'app/_helpers/hooks/useDropzone';
import { type PhraseId, Translate } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';

interface ImagePickerButtonProps {
  labelId: PhraseId;
  icon: StyledIcon;
  /** Not called for a file that cannot be read. */
  onPick: (dataUrl: string, file: File) => void;
}

/** Opens the file picker for one image, and reads it for a preview. */
export function ImagePickerButton({ labelId, icon, onPick }: ImagePickerButtonProps) {
  const { open, getInputProps } = useDropzone({
    accept: 'image/*',
    multiple: false,
    onFiles: ([file]) => {
      if (!file) return;
      const reader = new FileReader();
      reader.onload = () => onPick(String(reader.result), file);
      reader.readAsDataURL(file);
    },
  });
  return (
    <>
      <Button secondary rightIcon={icon} text={<Translate id={labelId} />} onClick={open} />
      <input {...getInputProps()} />
    </>
  );
}
