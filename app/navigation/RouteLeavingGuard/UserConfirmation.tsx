/*
 * Mounts a prompt in a container appended to the body and passes its answer to a callback at most
 * once. A separate root inherits no context, so the theme and settings come in as arguments and
 * the providers are set up again here. The message selects the content: DELAY_REDIRECT gives a
 * timed confirmation, other text a dialog. The answers and the returned close function share
 * isOpen, so whichever comes first ends the prompt.
 */
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { TranslationContextProvider } from 'app/_translate/TranslationContext';
import type { LoadedSettings } from 'lib/settings/types';
import { DarkModeProvider, type Theme, ThemeProvider } from 'lib/styling';
import { StaticSettingsProvider } from 'lib/ui';
import { Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { DelayedRedirect } from './DelayedRedirect';
import { Dialog } from './Dialog';
import { DELAY_REDIRECT } from './delayedRedirect';

/**
 * Shows a leave prompt in its own React root, independent of the screen being left. Returns a
 * function that dismisses it.
 */
export function UserConfirmation(
  message: string,
  callback: (leave: boolean) => void,
  theme: Theme,
  settings: LoadedSettings,
) {
  const container = document.createElement('div');
  container.setAttribute('custom-confirmation-navigation', '');
  document.body.append(container);
  const root = createRoot(container);

  let isOpen = true;
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    // Deferred: React can't unmount a root synchronously while it is rendering.
    setTimeout(() => {
      root.unmount();
      container.remove();
    });
  };
  // Dialog reports a close even after a confirmation. The first call then passes true on, and the
  // later respond(false) stops here because isOpen is already false.
  const respond = (leave: boolean) => () => {
    if (!isOpen) return;
    close();
    callback(leave);
  };
  const onConfirm = respond(true);

  root.render(
    <StaticSettingsProvider settings={settings}>
      <TranslationContextProvider>
        <ThemeProvider theme={theme}>
          <DarkModeProvider darkModeAvailable={settings.app.dark_mode_available}>
            <Suspense>
              <ModalProvider>
                {message === DELAY_REDIRECT ? (
                  <DelayedRedirect onConfirm={onConfirm} />
                ) : (
                  <Dialog message={message} onConfirm={onConfirm} onClose={respond(false)} />
                )}
              </ModalProvider>
            </Suspense>
          </DarkModeProvider>
        </ThemeProvider>
      </TranslationContextProvider>
    </StaticSettingsProvider>,
  );
  // Dismissing this way gives no answer: callback isn't called, and later answers are ignored.
  return close;
}
