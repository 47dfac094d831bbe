import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { onBlockedWindow } from 'lib/openOutside';
import { useEffect } from 'react';

/** Offers each page whose window the browser has blocked as a link, which it does follow. */
export function BlockedWindowToasts() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  useEffect(
    () =>
      onBlockedWindow((url) => {
        const key = `blocked ${url}`;
        const message = (
          <>
            <Translate id="window_blocked" />{' '}
            <a href={url} target="_blank" rel="noopener" onClick={() => closeSnackbar(key)}>
              <Translate id="link_open" />
            </a>
          </>
        );
        closeSnackbar(key);
        enqueueSnackbar(message, { key, persist: true });
      }),
    [enqueueSnackbar, closeSnackbar],
  );
  return null;
}
