import { useNativeContext } from 'app/native/NativeContext';
import { useMemo } from 'react';
import { type DropzoneOptions, useDropzone } from './useDropzone';

interface UniversalDropzoneOptions extends Omit<DropzoneOptions, 'onFiles'> {
  /** Gets the accepted files of each drop and each choice. */
  callback: (files: File[]) => void;
  /** Set by the phone's capture dialog. Every area opens the system's picker, so nothing follows. */
  ignoreNative?: boolean;
}

/** The app's one way to take files. The phone's picker displaces the status bar, so it is put back. */
export function useUniversalDropzone({
  callback,
  onFileDialogCancel,
  ignoreNative: _,
  ...options
}: UniversalDropzoneOptions) {
  const { adjustStatusBarOverlay } = useNativeContext();
  const zone = useDropzone({
    ...options,
    onFiles: (files) => {
      adjustStatusBarOverlay();
      callback(files);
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
