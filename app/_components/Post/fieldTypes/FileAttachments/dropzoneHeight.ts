import { isMobileDevice } from 'lib/device';

/** Shared with the placeholder that shows while the editor loads. */
export const dropzoneHeight = () => (isMobileDevice() ? '2.5rem' : '6.25rem');
