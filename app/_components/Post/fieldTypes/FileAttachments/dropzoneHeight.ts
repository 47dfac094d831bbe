import { getDevice } from 'lib/device';

export const isMobileDevice = () => getDevice() !== 'DESKTOP';

/** Shared with the placeholder that shows while the editor loads. */
export const dropzoneHeight = () => (isMobileDevice() ? '2.5rem' : '6.25rem');
