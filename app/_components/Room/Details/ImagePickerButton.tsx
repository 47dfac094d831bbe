import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';

interface ImagePickerButtonProps {
  labelId: PhraseId;
  icon: StyledIcon;
  /** Not called for a file that cannot be read, or is no picture. */
  onPick: (dataUrl: string, file: File) => void;
}

/** Opens the file picker for one image, and reads it for a preview. */
export function ImagePickerButton({ labelId, icon, onPick }: ImagePickerButtonProps) {
  const { enqueueError } = useErrorSnackbar();
  const unreadable = useTranslate({ id: 'image_not_loaded' });
  const { open, getInputProps } = useUniversalDropzone({
    accept: 'image/*',
    multiple: false,
    callback: ([file]) => {
      if (!file) return;
      const reader = new FileReader();
      const image = new Image();
      reader.onload = () => {
        image.src = String(reader.result);
      };
      image.onload = () => onPick(image.src, file);
      reader.onerror = image.onerror = () => enqueueError(unreadable);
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
