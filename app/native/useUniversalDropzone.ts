import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { isDrawnEverywhere } from 'app/_helpers/drawnPicture';
import { type DropzoneOptions, useDropzone } from 'app/_helpers/hooks/useDropzone';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useNativeContext } from 'app/native/NativeContext';
import { useMemo } from 'react';

interface UniversalDropzoneOptions extends Omit<DropzoneOptions, 'onFiles' | 'onRefused'> {
  /** Called with the accepted files of each drop or picker selection. */
  callback: (files: File[]) => void;
  /** Passed by the phone's capture dialog. No effect: every dropzone uses the system picker. */
  ignoreNative?: boolean;
}

/**
 * The dropzone to use in the app: it says which files it can't take, among them pictures that some
 * browsers can't draw, and restores the status bar after the phone's file picker.
 */
export function useUniversalDropzone({
  callback,
  onFileDialogCancel,
  ignoreNative: _,
  ...options
}: UniversalDropzoneOptions) {
  const { adjustStatusBarOverlay } = useNativeContext();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const refuse = (id: PhraseId, files: File[]) =>
    enqueueError(translate(id, { names: files.map(({ name }) => name).join(', ') }));
  /** What is chosen as a picture will stand on everybody's screen. */
  const takePictures = async (files: File[]) => {
    const areDrawn = await Promise.all(
      files.map((file) => !file.type.startsWith('image/') || isDrawnEverywhere(file)),
    );
    const refused = files.filter((_, index) => !areDrawn[index]);
    if (refused.length) refuse('picture_refused', refused);
    callback(files.filter((_, index) => areDrawn[index]));
  };
  const zone = useDropzone({
    ...options,
    onFiles: (files) => {
      adjustStatusBarOverlay();
      if (options.accept?.includes('image/')) void takePictures(files);
      else callback(files);
    },
    onRefused: (files) => refuse('file_type_refused', files),
    onFileDialogCancel: () => {
      adjustStatusBarOverlay();
      onFileDialogCancel?.();
    },
  });
  const { getRootProps } = zone;
  const rootProps = useMemo(() => getRootProps(), [getRootProps]);
  return { ...zone, rootProps };
}
