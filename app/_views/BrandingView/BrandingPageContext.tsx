import { useThemeSettings } from 'app/vantor/hooks/settings/useThemeSettings';
import { useSettings } from 'lib/ui';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  startTransition,
  use,
  useState,
} from 'react';
import {
  type BrandingState,
  editColors,
  followPreview,
  isModified,
  openBranding,
  previewOf,
  type WorkingColors,
} from './workingColors';

/** An image to save, and the URL of what is shown. */
interface PickedImage {
  file: File | null;
  url: string;
}

/** The colours and images being edited. They last as long as the screen. */
function useBrandingPage() {
  const theme = useThemeSettings();
  const { settings, isPreview, exitToggle, revertToggle, setPreviewSettings } = useSettings();
  const { app_icon_url = '', app_logo = '' } = settings.app;
  const [appIcon, setAppIcon] = useState<PickedImage>({ file: null, url: app_icon_url });
  const [appBanner, setAppBanner] = useState<PickedImage>({ file: null, url: app_logo });

  const ends = { exitToggle, revertToggle };
  const [state, setState] = useState(() => openBranding(theme, ends));
  const { colors, ends: known } = state;
  if (known.exitToggle !== exitToggle || known.revertToggle !== revertToggle) {
    setState(followPreview(state, theme, ends));
  }

  const change = (changed: BrandingState) => {
    setState(changed);
    // Every screen renders again, which must not hold up a colour that is being dragged.
    if (isPreview) startTransition(() => setPreviewSettings(previewOf(changed.colors)));
  };

  return {
    appIcon,
    setAppIcon,
    appBanner,
    setAppBanner,
    colors,
    isModified: isModified(colors, theme),
    /** Exiting a preview undoes the last of these changes, and those that it continues. */
    editColors: (changes: Partial<WorkingColors>, isContinued?: boolean) =>
      change(editColors(state, changes, isContinued)),
    /** Switches an optional colour on or off. */
    toggleColor: (changes: Partial<WorkingColors>) =>
      change({ ...state, colors: { ...colors, ...changes } }),
    /** Exiting a preview returns to the colours as they are now. */
    keepColors: () => setState((latest) => ({ ...latest, snapshot: latest.colors })),
  };
}

const BrandingPageContext = createContext<ReturnType<typeof useBrandingPage> | null>(null);

const BrandingPageContextProvider = ({ children }: { children: ReactNode }) => (
  <BrandingPageContext value={useBrandingPage()}>{children}</BrandingPageContext>
);

export const withBrandingPageProvider = (Page: ComponentType) =>
  function BrandingPage() {
    return (
      <BrandingPageContextProvider>
        <Page />
      </BrandingPageContextProvider>
    );
  };

export function useBrandingPageContext() {
  const context = use(BrandingPageContext);
  if (!context) throw new Error('The branding is read outside its provider');
  return context;
}
