import { useAppSettings } from 'lib/settings/SettingsContext';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';

const KEY = 'dark-mode-enabled';

type DarkMode = readonly [enabled: boolean | 0, setEnabled: (enabled: boolean) => void];

const DarkModeContext = createContext<DarkMode>([
  0,
  () => console.log('You need to enclose your component with DarkModeProvider'),
]);

/** The member's saved preference; null if it is missing or unreadable. */
function storedChoice(): boolean | null {
  try {
    return JSON.parse(window.localStorage.getItem(KEY) ?? 'null');
  } catch (error) {
    console.log(error);
    return null;
  }
}

const systemPrefersDark = () => window.matchMedia('(prefers-color-scheme: dark)').matches;

/** Provides the dark mode state. Its initial value is the saved or else the system preference. */
export function DarkModeProvider(props: { darkModeAvailable?: unknown; children: ReactNode }) {
  const [enabled, setEnabled] = useState(
    () => Boolean(props.darkModeAvailable) && (storedChoice() ?? systemPrefersDark()),
  );
  const choose = useCallback((value: boolean) => {
    setEnabled(value);
    try {
      window.localStorage.setItem(KEY, JSON.stringify(value));
    } catch (error) {
      console.log(error);
    }
  }, []);
  const value = useMemo(() => [enabled, choose] as const, [enabled, choose]);
  return <DarkModeContext value={value}>{props.children}</DarkModeContext>;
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
