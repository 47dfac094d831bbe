import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';

/** Hides the phone app's splash screen, which would otherwise cover an error at startup. */
export const useHideSplashScreen = () => useEffect(() => getBridge()?.splashScreen?.hide(), []);
