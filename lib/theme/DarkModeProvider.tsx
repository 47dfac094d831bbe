import { useAppSettings } from 'lib/settings/SettingsContext';
import { type ComponentType, createContext, type ReactNode, useContext, useState } from 'react';

const KEY = 'dark-mode-enabled';

type DarkMode = readonly [enabled: boolean | 0, setEnabled: (enabled: boolean) => void];

const DarkModeContext = createContext<DarkMode>([
  0,
  () => console.log('You need to enclose your component with DarkModeProvider'),
]);

/** The member's own choice, or nothing when there is none that can be read. */
function storedChoice(): boolean | undefined {
  try {
    const stored = window.localStorage.getItem(KEY);
    return stored ? Boolean(JSON.parse(stored)) : undefined;
  } catch (error) {
    console.log(error);
    return undefined;
  }
}

const systemPrefersDark = () => window.matchMedia('(prefers-color-scheme: dark)').matches;

/** Decides once, at the start, between the light and the dark theme; later the member switches. */
export function DarkModeProvider(props: { darkModeAvailable?: unknown; children: ReactNode }) {
  const [enabled, setEnabled] = useState(() =>
    props.darkModeAvailable ? (storedChoice() ?? systemPrefersDark()) : false,
  );
  const choose = (value: boolean) => {
    setEnabled(value);
    try {
      window.localStorage.setItem(KEY, JSON.stringify(value));
    } catch (error) {
      console.log(error);
    }
  };
  return <DarkModeContext value={[enabled, choose]}>{props.children}</DarkModeContext>;
}

export const useDarkMode = () => useContext(DarkModeContext);

export function withDarkModeProvider<P extends object>(Component: ComponentType<P>) {
  return function WithDarkMode(props: P) {
    const { dark_mode_available } = useAppSettings();
    return (
      <DarkModeProvider darkModeAvailable={dark_mode_available}>
        <Component {...props} />
      </DarkModeProvider>
    );
  };
}
