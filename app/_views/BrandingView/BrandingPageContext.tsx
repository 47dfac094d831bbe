import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { hasConflict } from 'app/_helpers/unsavedWork/mergeEdits';
import { EVERYWHERE, useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { fetchSavedTheme, useThemeSettings } from 'app/vantor/hooks/settings/useThemeSettings';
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
  receiveSaved,
  savedColors,
  type WorkingColors,
} from './workingColors';

/** An image to save, and the URL of what is shown. */
interface PickedImage {
  file: File | null;
  url: string;
}

interface PickedImages {
  appIconFile: File | null;
  appLogoFile: File | null;
}

/** A saved image shows on, but is not sent again. */
const withoutFile = (image: PickedImage, sent: File | null): PickedImage =>
  image.file === sent ? { ...image, file: null } : image;

const KEPT_AS = 'brand colours';

type KeptColors = Record<'saved' | 'colors', Partial<WorkingColors>>;
const noColors: KeptColors = { saved: {}, colors: {} };

/** The colours and images being edited. They last as long as the screen. */
function useBrandingPage() {
  const theme = useThemeSettings();
  const { settings, savedTheme, isPreview, exitToggle, revertToggle, setPreviewSettings } =
    useSettings();
  const { app_icon_url = '', app_logo = '' } = settings.app;
  const [appIcon, setAppIcon] = useState<PickedImage>({ file: null, url: app_icon_url });
  const [appBanner, setAppBanner] = useState<PickedImage>({ file: null, url: app_logo });

  const ends = { exitToggle, revertToggle };
  const kept = useKeptWork(KEPT_AS, noColors);
  const [state, setState] = useState(() => {
    const opened = openBranding(theme, ends, savedTheme);
    if (!kept) return opened;
    const edited = { ...opened.saved, ...kept.colors };
    const before = { ...opened, saved: { ...opened.saved, ...kept.saved } };
    return receiveSaved({ ...before, colors: edited, snapshot: edited }, opened.saved);
  });
  const { colors, saved, ends: known } = state;
  if (known.exitToggle !== exitToggle || known.revertToggle !== revertToggle) {
    setState(followPreview(state, theme, ends));
  }
  const [seenTheme, setSeenTheme] = useState(savedTheme);
  if (seenTheme !== savedTheme) {
    setSeenTheme(savedTheme);
    setState(receiveSaved(state, savedColors(savedTheme)));
  }

  const latest = useLatest(state);
  const { enqueueSnackbar } = useSnackbar();
  const contested = useTranslate({ id: 'edited_by_colleague' });
  const hasPickedImage = Boolean(appIcon.file || appBanner.file);
  useUnsavedWork(hasPickedImage || !isEqual(colors, saved), {
    // A preview takes the colours along to every screen.
    within: isPreview && !hasPickedImage ? EVERYWHERE : routes.brandingPage,
    keep: {
      name: KEPT_AS,
      read: (): KeptColors => ({ saved: latest.current.saved, colors: latest.current.colors }),
    },
  });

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
    /**
     * Saves the colours on top of a colleague's, and the picked images. Resolves to whether it did: if
     * it would replace a colour that they have just changed, it only says so.
     */
    save: async (send: (colors: WorkingColors, images: PickedImages) => Promise<boolean>) => {
      const newest = savedColors(await fetchSavedTheme());
      const { saved: base, colors: edited } = latest.current;
      if (hasConflict(base, edited, newest)) {
        setState((now) => receiveSaved(now, newest));
        enqueueSnackbar(contested);
        return false;
      }
      const current = receiveSaved(latest.current, newest);
      const images = { appIconFile: appIcon.file, appLogoFile: appBanner.file };
      if (!(await send(current.colors, images))) return false;
      const sent = current.colors;
      setState((now) => {
        const next = receiveSaved(now, sent);
        return { ...next, snapshot: next.colors };
      });
      setAppIcon((now) => withoutFile(now, images.appIconFile));
      setAppBanner((now) => withoutFile(now, images.appLogoFile));
      return true;
    },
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
