import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type DropzoneOptions, useDropzone } from 'app/_helpers/hooks/useDropzone';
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
 * The dropzone to use in the app: it says which files it can't take, and restores the status bar
 * after the phone's file picker.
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
  const zone = useDropzone({
    ...options,
    onFiles: (files) => {
      adjustStatusBarOverlay();
      callback(files);
    },
    onRefused: (files) => {
      const names = files.map(({ name }) => name).join(', ');
      enqueueError(translate('file_type_refused', { names }));
    },
    onFileDialogCancel: () => {
      adjustStatusBarOverlay();
      onFileDialogCancel?.();
    },
  });
  const { getRootProps } = zone;
  const rootProps = useMemo(() => getRootProps(), [getRootProps]);
  return { ...zone, rootProps };
}
