/** The hooks that nearly every screen needs; the others are imported from their own files. */

export { useDebounce } from './useDebounce';
export { useFormatTimestamp } from './useFormatTimestamp';
export { useIdle } from './useIdle';
export { useInterval } from './useInterval';
export { useLocationSearchParams } from './useLocationSearchParams';
export { useMedia } from './useMedia';
export { useMobileDesktopMedia } from './useMobileDesktopMedia';
export { usePrevious } from './usePrevious';
