import { ModalProvider } from 'app/_components/Modals';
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
 * Asks one question about leaving, in a tree of its own: the screen in question may be anywhere. The
 * returned function takes the question back.
 */
export function UserConfirmation(
  message: string,
  callback: (leave: boolean) => void,
  theme: Theme,
  settings: LoadedSettings,
) {
  const place = document.createElement('div');
  place.setAttribute('custom-confirmation-navigation', '');
  document.body.append(place);
  const root = createRoot(place);

  let isOpen = true;
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    // Whoever closes may still be drawing, and a tree can't be taken away meanwhile.
    setTimeout(() => {
      root.unmount();
      place.remove();
    });
  };
  const answer = (leave: boolean) => () => {
    if (!isOpen) return;
    close();
    callback(leave);
  };
  const onConfirm = answer(true);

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
                  <Dialog message={message} onConfirm={onConfirm} onClose={answer(false)} />
                )}
              </ModalProvider>
            </Suspense>
          </DarkModeProvider>
        </ThemeProvider>
      </TranslationContextProvider>
    </StaticSettingsProvider>,
  );
  return close;
}
