type DeviceKind = 'TABLET' | 'MOBILE' | 'DESKTOP';

/**
 * Detects the device type from the user agent. Newer iPads report themselves as Macs, so they are
 * recognised by their touch support.
 */
function deviceKindOf(userAgent: string, maxTouchPoints = 0): DeviceKind {
  const isPad = /iPad/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);
  const isAndroid = /Android/i.test(userAgent);
  const isPhone = /iPhone|iPod|Mobile/.test(userAgent);
  if (isPad || /Tablet/i.test(userAgent) || (isAndroid && !isPhone)) return 'TABLET';
  return isAndroid || isPhone ? 'MOBILE' : 'DESKTOP';
}

export const getDevice = () => deviceKindOf(navigator.userAgent, navigator.maxTouchPoints);

/** A phone or tablet, by user agent, whatever the window's width. */
export const isMobileDevice = () => getDevice() !== 'DESKTOP';

/** The system of a phone or tablet; undefined on any other device. */
export function getMobileSystem() {
  if (!isMobileDevice()) return undefined;
  if (/Android/i.test(navigator.userAgent)) return 'android';
  return /iPhone|iPad|iPod|Macintosh/.test(navigator.userAgent) ? 'ios' : undefined;
}
