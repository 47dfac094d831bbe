/*
 * Gathers the status bar, camera and update hooks of the phone app into one context value. The
 * provider runs the hooks once for the whole tree, and components below it reach the results
 * through `useNativeContext`. It also keeps the status bar in the theme's primary colour.
 */
import { isNative, type MediaFile } from 'lib/bridge';
import { useTheme } from 'lib/styling';
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useMemo,
} from 'react';
import { NativeDialogs } from './NativeDialogs';
import { useInitializeNative } from './useInitializeNative';
import { useNativeCameraActions } from './useNativeCameraActions';
import { useUpdateNativeStatusBar } from './useUpdateNativeStatusBar';

interface NativeContextValue {
  updateNativeStatusBar: (background: { color: string }) => void;
  adjustStatusBarOverlay: () => void;
  capturePhoto: () => Promise<MediaFile[]>;
  captureVideo: () => Promise<MediaFile[]>;
  /** True while new web content is installed, so that only one update runs at a time. */
  isUpdating: RefObject<boolean>;
}

const NativeContextWarnMessage = 'You need to enclose this function with NativeContextProvider';
const warnCallback = () => console.warn(NativeContextWarnMessage);
/**
 * The camera functions promise files. Without a provider there are none to give, so they reject,
 * where the status bar functions only warn.
 */
const warnAndFail = async () => {
  warnCallback();
  throw new Error(NativeContextWarnMessage);
};

/**
 * These defaults apply only outside a provider, so a misplaced component gets a warning instead of
 * a crash on an undefined context.
 */
const NativeContext = createContext<NativeContextValue>({
  updateNativeStatusBar: warnCallback,
  adjustStatusBarOverlay: warnCallback,
  capturePhoto: warnAndFail,
  captureVideo: warnAndFail,
  isUpdating: { current: false },
});

/** Initialises the phone app integration and provides the device's features. */
export function NativeContextProvider({ children }: { children: ReactNode }) {
  const { primary } = useTheme().color;
  const { updateNativeStatusBar, adjustStatusBarOverlay } = useUpdateNativeStatusBar();
  const { capturePhoto, captureVideo } = useNativeCameraActions();
  const { isUpdating } = useInitializeNative();

  // Runs after the first render and again when the theme's primary colour changes.
  useEffect(() => updateNativeStatusBar({ color: primary }), [primary, updateNativeStatusBar]);

  // Memoised, because a new object on each render would make every consumer of the context render
  // again.
  const value = useMemo(
    () => ({
      updateNativeStatusBar,
      adjustStatusBarOverlay,
      capturePhoto,
      captureVideo,
      isUpdating,
    }),
    [updateNativeStatusBar, adjustStatusBarOverlay, capturePhoto, captureVideo, isUpdating],
  );
  // The dialogs sit inside the provider, so they can use the context too.
  return (
    <NativeContext value={value}>
      {isNative() && <NativeDialogs />}
      {children}
    </NativeContext>
  );
}

export const useNativeContext = () => useContext(NativeContext);
