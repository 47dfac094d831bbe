import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslate } from 'app/_translate';
import { getBridge } from 'lib/bridge';
import { useErrorSnackbar } from '../_components/ToastNotifications/useErrorSnackbar';
import { useNativeContext } from './NativeContext';

/** The toast host blocks the app while a toast with this key is up. */
const BLOCKING = 'showBackdrop';
const RESTART_DELAY = 1000;

/** Installs new web content at once, while the member waits. */
export function useManualUpdate() {
  const { isUpdating } = useNativeContext();
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const notAvailable = useTranslate({
    id: 'native_update_not_available',
  });
  const downloading = useTranslate({
    id: 'downloading_app_update',
  });
  const problem = useTranslate({
    id: 'problem_updating_native_app',
  });

  const end = () => {
    isUpdating.current = false;
    closeSnackbar(BLOCKING);
  };
  /** A failure triggers both `onStatus` and `onFailure`; show the error only once. */
  const fail = () => {
    if (!isUpdating.current) return;
    end();
    enqueueError(problem);
  };

  return (updateIsAvailable: boolean) => {
    const { updates } = getBridge() ?? {};
    if (!updates || !updateIsAvailable || isUpdating.current) {
      enqueueSnackbar(notAvailable);
      return;
    }
    isUpdating.current = true;
    enqueueSnackbar(downloading, { key: BLOCKING, persist: true });
    updates.sync(
      { installMode: 'immediate', updateDialog: false, ignoreFailedUpdates: false },
      {
        onProgress: (progress) => console.log(progress),
        onFailure: fail,
        onStatus: (status) => {
          if (status === 'error') fail();
          if (status !== 'upToDate') return;
          end();
          setTimeout(() => updates.restartApp(), RESTART_DELAY);
        },
      },
    );
  };
}
