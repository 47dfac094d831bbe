/**
 * What the phone shell's device bridge offers the page. The shell puts it on the window before the
 * entry script runs; in a browser and in the desktop shell it is absent. Every plugin is optional:
 * older shells lack some.
 */
export interface DeviceBridge {
  /** The store build's identity. */
  buildInfo?: { packageName: string; version: string };
  platform: 'android' | 'ios';
  splashScreen?: { show(): void; hide(): void };
}

declare global {
  interface Window {
    deviceBridge?: DeviceBridge;
    /** The desktop shell's message channel; absent elsewhere. */
    desktopShell?: { send(message: 'refresh-app' | 'download-btn', payload: unknown): void };
  }
}

/** The device bridge, or nothing outside the phone app. */
export const getBridge = () => window.deviceBridge;

/** Whether the page runs inside the phone app. */
export const isNative = () => Boolean(window.deviceBridge);

/** Whether the page runs inside the desktop shell. */
export const isDesktopApp = () => Boolean(window.desktopShell);
