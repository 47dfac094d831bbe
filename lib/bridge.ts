/** Metadata of the installed app store build. */
interface BuildInfo {
  /** Package id. With the dots removed, it is the app's deep link scheme. */
  packageName: string;
  version: string;
  debug: boolean;
}

interface DeviceInfo {
  uuid: string;
  platform: string;
  version: string;
  model: string;
}

interface StatusBar {
  /** Whether the status bar overlaps the web view or sits above it. */
  overlayWebView(overlay: boolean): void;
  /** Light text for dark backgrounds; the default is dark text. */
  setStyle(style: 'light' | 'default'): void;
  setBackgroundColor(hex: string): void;
}

interface SyncOptions {
  installMode: 'immediate' | 'onNextRestart';
  mandatoryInstallMode?: 'immediate' | 'onNextRestart';
  updateDialog?: boolean;
  ignoreFailedUpdates: boolean;
}

type SyncStatus = 'upToDate' | 'error' | 'downloading' | 'installing' | 'installed';

export interface SyncCallbacks {
  onStatus?: (status: SyncStatus) => void;
  onProgress?: (progress: { receivedBytes: number; totalBytes: number }) => void;
  onFailure?: (error: unknown) => void;
}

/** Replaces the web content of the app without a new store release. */
interface UpdateService {
  /** Confirms that the current update started. Without this call the service rolls it back. */
  notifyReady(): void;
  /** The package the server offers, or null. */
  checkForUpdate(): Promise<object | null>;
  /** The package installed over the air, or null while the store build's own bundle runs. */
  getCurrentPackage(): Promise<{ appVersion: string; label: string } | null>;
  sync(options: SyncOptions, callbacks?: SyncCallbacks): void;
  restartApp(): void;
}

interface Biometrics {
  /** The kind of check the device offers, such as "face" or "finger"; rejects without one. */
  isAvailable(options: { allowBackup: boolean }): Promise<string>;
  /** Resolves once the member passed the check. */
  prompt(options: { description: string }): Promise<void>;
}

export interface PushNotifications {
  on(event: 'registration', listener: (registration: { registrationId: string }) => void): void;
  on(event: 'notification', listener: (payload: Record<string, unknown>) => void): void;
  on(event: 'error', listener: (error: unknown) => void): void;
  setBadgeNumber(count: number): Promise<void>;
}

/** A photo or video from the device's camera. Not a Blob: only the bridge can upload it. */
export interface MediaFile {
  name: string;
  /** Path on the device, with or without "file://". */
  fullPath: string;
  type: string;
}

interface MediaCapture {
  /** The class of captured files, to distinguish them from browser `File`s. */
  MediaFile: new (
    ...details: never[]
  ) => MediaFile;
  captureImage(): Promise<MediaFile[]>;
  captureVideo(): Promise<MediaFile[]>;
}

export interface FileTransferRequest {
  source: string;
  target: string;
  fileKey: string;
  fileName: string;
  mimeType: string;
  chunkedMode: boolean;
  httpMethod: 'POST';
  headers: Record<string, string | number>;
  onProgress?: (progress: { loaded: number; total: number }) => void;
}

interface FileTransfer {
  /** Resolves with the response body; rejects with an object that may have an `exception`. */
  upload(request: FileTransferRequest): Promise<string>;
}

interface DeviceFile {
  name: string;
  localUrl: string;
  nativeUrl: string;
  truncate(size: number): Promise<void>;
  /** Writes from offset 0 without truncating: the tail of longer old content remains. */
  write(data: Blob): Promise<void>;
  read(): Promise<Blob>;
}

interface DeviceFolder {
  getFile(name: string, options: { create: boolean; exclusive: boolean }): Promise<DeviceFile>;
}

export interface InAppBrowserWindow {
  addEventListener(type: 'loadstop' | 'exit', listener: () => void): void;
  /** `data` is what the page inside posted, parsed from its JSON text. */
  addEventListener(type: 'message', listener: (event: { data: unknown }) => void): void;
  /** Runs code inside the page that the browser shows. */
  executeScript(script: { code: string }): void;
  close(): void;
}

/**
 * The native API of the phone app. The shell sets it on `window` before the entry script runs; it
 * is absent in browsers and in the desktop shell. Every plugin is optional because older shells
 * lack some.
 *
 * The bridge also emits events. On `document`: "deviceready" (late listeners are called
 * immediately), "resume", "backbutton", "offline", "online" and "logout". On `window`:
 * "native.keyboardshow".
 */
export interface DeviceBridge {
  platform: 'android' | 'ios';
  buildInfo?: BuildInfo;
  device?: DeviceInfo;
  splashScreen?: { show(): void; hide(): void };
  statusBar?: StatusBar;
  orientation?: { lock(orientation: 'portrait'): Promise<void> };
  updates?: UpdateService;
  biometrics?: Biometrics;
  push?: { init(options: Record<string, Record<string, string>>): PushNotifications };
  mediaCapture?: MediaCapture;
  fileTransfer?: FileTransfer;
  fileSystem?: {
    open(store: 'persistent' | 'temporary', size: number): Promise<DeviceFolder>;
  };
  fileOpener?: { open(url: string, mimeType: string): Promise<void> };
  /** Opens a page above the app ("_blank") or hands it to the system's own browser ("_system"). */
  inAppBrowser?: {
    open(url: string, target: '_blank' | '_system', options?: string): InAppBrowserWindow;
  };
}

/**
 * Name of the handler through which pages in the iOS in-app browser send messages to the app:
 * `webkit.messageHandlers[IN_APP_BROWSER_CHANNEL].postMessage(text)`.
 */
export const IN_APP_BROWSER_CHANNEL = 'inAppBrowser';

declare global {
  interface Window {
    webkit?: { messageHandlers?: Record<string, unknown> };
    deviceBridge?: DeviceBridge;
    /** The desktop shell's message channel; absent elsewhere. */
    desktopShell?: { send(message: 'refresh-app' | 'download-btn', payload: unknown): void };
    /** Called by the phone shell with the deep link that opened the app. */
    handleOpenURL?: (url: string) => void;
  }
}

/** The device bridge; undefined outside the phone app. */
export const getBridge = () => window.deviceBridge;

/** Whether the page runs inside the phone app. */
export const isNative = () => Boolean(window.deviceBridge);

/** Whether the phone app has opened the page above itself, to sign in. */
export const isInAppBrowser = () =>
  Boolean(window.webkit?.messageHandlers?.[IN_APP_BROWSER_CHANNEL]);

/** Whether the page runs inside the desktop shell. */
export const isDesktopApp = () => Boolean(window.desktopShell);
