import { ErrorPage } from 'lib/components/ErrorPage';
import { GlobalLoader } from 'lib/components/GlobalLoader';
import { buildThemeFromSettings } from 'lib/theme/theme';
import {
  type ComponentType,
  type ReactNode,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { INVALID_MAIN_DOMAIN, loadSettings } from './loadSettings';
import { ResetCacheScreen } from './ResetCacheScreen';
import { type PreviewColors, SettingsContext, type SettingsContextValue } from './SettingsContext';
import type { LoadedSettings } from './types';

/** The newest load decides; an older answer that comes in late changes nothing. */
function useSettingsLoader() {
  const [data, setData] = useState<LoadedSettings | null>(null);
  const [error, setError] = useState<Error | null>(null);
  const newest = useRef(0);

  const load = useCallback(async () => {
    newest.current += 1;
    const mine = newest.current;
    const isNewest = () => newest.current === mine;
    try {
      const settings = await loadSettings();
      if (!isNewest()) return;
      setData(settings);
      setError(null);
    } catch (failure) {
      if (!isNewest()) return;
      console.error((failure as Error).message);
      setError(failure as Error);
    }
  }, []);

  useEffect(() => void load(), [load]);
  return { data, error, refetch: load };
}

/** The loaded settings, or the colours that a branding screen is trying out. */
function usePreview(data: LoadedSettings | null) {
  const [current, setCurrent] = useState(data);
  const [loaded, setLoaded] = useState(data);
  const [isPreview, setIsPreview] = useState(false);
  const [revertToggle, setRevertToggle] = useState<0 | 1>(0);
  const [exitToggle, setExitToggle] = useState<0 | 1>(0);
  if (loaded !== data) {
    setLoaded(data);
    setCurrent(data);
  }

  const setPreviewSettings = useCallback((colors: PreviewColors) => {
    const color = {
      primary: colors.primaryColor,
      secondary: colors.secondaryColor,
      neutral: colors.customNeutralPalette,
      sidebarCustom: colors.sidebarPalette,
      errorColor: colors.errorColor,
    };
    const theme = buildThemeFromSettings({ theme_settings: { color } });
    setCurrent((settings) => settings && { ...settings, theme });
    setIsPreview(true);
  }, []);
  const leave = useCallback(() => {
    setCurrent(data);
    setIsPreview(false);
  }, [data]);
  const revertPreview = useCallback(() => {
    leave();
    setRevertToggle((toggle) => (toggle ? 0 : 1));
  }, [leave]);
  const exitPreview = useCallback(() => {
    leave();
    setExitToggle((toggle) => (toggle ? 0 : 1));
  }, [leave]);

  return {
    settings: current ?? data,
    preview: {
      setPreviewSettings,
      isPreview,
      revertPreview,
      exitPreview,
      revertToggle,
      exitToggle,
    },
  };
}

/** Loads the organisation's settings and draws the children once they are in. */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const { data, error, refetch } = useSettingsLoader();
  const { settings, preview } = usePreview(data);
  const { setPreviewSettings, isPreview, revertPreview, exitPreview, revertToggle, exitToggle } =
    preview;

  const value = useMemo<SettingsContextValue | null>(
    () =>
      settings && {
        settings,
        refetch,
        setPreviewSettings,
        isPreview,
        revertPreview,
        exitPreview,
        revertToggle,
        exitToggle,
      },
    [
      settings,
      refetch,
      setPreviewSettings,
      isPreview,
      revertPreview,
      exitPreview,
      revertToggle,
      exitToggle,
    ],
  );

  if (error?.message === INVALID_MAIN_DOMAIN) return <ResetCacheScreen />;
  if (error)
    return <ErrorPage showIcon showReloadButton stack={error.stack} message={error.message} />;
  if (!value) return <GlobalLoader />;
  return <SettingsContext value={value}>{children}</SettingsContext>;
}

export function withSettingsProvider<P extends object>(Component: ComponentType<P>) {
  return function WithSettings(props: P) {
    return (
      <SettingsProvider>
        <Component {...props} />
      </SettingsProvider>
    );
  };
}
