import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';

/** The phone app's splash screen waits for the first screen; a failure in its place has to be seen. */
export const useLiftSplashScreen = () => useEffect(() => getBridge()?.splashScreen?.hide(), []);
