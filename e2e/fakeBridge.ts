import type { DeviceBridge, InAppBrowserWindow, MediaFile, SyncCallbacks } from '../lib/bridge';

interface FakePhone {
  platform?: DeviceBridge['platform'];
  packageName?: string;
  version?: string;
  /** The device's biometric type, such as "face" or "finger". */
  biometrics?: string;
  /** Delays "deviceready" until `ready()` is called. */
  late?: boolean;
  /** Plugins that this shell lacks. */
  without?: (keyof DeviceBridge)[];
}

/** Test controls for the fake phone: inspect the client's calls and emit device events. */
export interface FakeBridge {
  /** Every plugin call as its name, such as "splashScreen.hide", and its arguments. */
  calls: [name: string, ...args: unknown[]][];
  /** Contents of the device's own files by name. */
  files: Record<string, Blob>;
  ready(): void;
  /** Fires "resume", "backbutton", "offline", "online" or "logout" on the document. */
  fire(event: string): void;
  showKeyboard(): void;
  /** Opens the app with a deep link. */
  launch(url: string): void;
  /** Emits events from the most recently opened in-app browser. */
  browser: { loadStop(): void; message(data: unknown): void; exit(): void };
  /** The callbacks that the client passed to `updates.sync`. */
  update: SyncCallbacks;
  /** Emits a push event: "registration", "notification" or "error". */
  push(event: string, payload: unknown): void;
  /** Settles the pending biometric prompt. */
  check: { pass(): void; fail(message: string): void };
  /** Uninstalls the fake bridge. */
  remove(): void;
}

declare global {
  interface Window {
    fakeBridge?: FakeBridge;
  }
}

/**
 * Simulates the phone app. Call it before the client's scripts load: directly in a unit test, or
 * via `page.addInitScript(installFakeBridge, phone)`. The function is serialised for the browser,
 * so it must be self-contained. For a different return value, replace the plugin's function on
 * `window.deviceBridge`.
 */
export function installFakeBridge(phone: FakePhone = {}): FakeBridge {
  type Listeners = Record<string, ((event: never) => void)[]>;
  const calls: FakeBridge['calls'] = [];
  const files: FakeBridge['files'] = {};
  const update: SyncCallbacks = {};
  let browserListeners: Listeners = {};
  let pushListeners: Listeners = {};
  let isReady = !phone.late;

  /** A stub that records its calls and returns a fixed value. */
  const plugin =
    <Result>(name: string, result: Result) =>
    (...args: unknown[]) => {
      calls.push([name, ...args]);
      return result;
    };
  const done = Promise.resolve();
  const listenIn = (listeners: Listeners) => (type: string, listener: (event: never) => void) => {
    listeners[type] = [...(listeners[type] ?? []), listener];
  };
  const emit = (listeners: Listeners, type: string, event?: unknown) => {
    for (const listener of listeners[type] ?? []) listener(event as never);
  };

  class CapturedFile implements MediaFile {
    constructor(
      readonly name: string,
      readonly fullPath: string,
      readonly type: string,
    ) {}
  }

  const openFile = (name: string) => {
    files[name] ??= new Blob();
    const content = () => files[name] ?? new Blob();
    return {
      name,
      localUrl: `local://${name}`,
      nativeUrl: `native://${name}`,
      async truncate(size: number) {
        files[name] = content().slice(0, size);
      },
      async write(data: Blob) {
        files[name] = new Blob([data, content().slice(data.size)]);
      },
      read: async () => content(),
    };
  };

  const bridge: DeviceBridge = {
    platform: phone.platform ?? 'android',
    buildInfo: {
      packageName: phone.packageName ?? 'com.brivell.connect',
      version: phone.version ?? '4.0.0',
      debug: false,
    },
    device: { uuid: 'phone-1', platform: 'Android', version: '15', model: 'Fake' },
    splashScreen: {
      show: plugin('splashScreen.show', undefined),
      hide: plugin('splashScreen.hide', undefined),
    },
    statusBar: {
      overlayWebView: plugin('statusBar.overlayWebView', undefined),
      setStyle: plugin('statusBar.setStyle', undefined),
      setBackgroundColor: plugin('statusBar.setBackgroundColor', undefined),
    },
    orientation: { lock: plugin('orientation.lock', done) },
    updates: {
      notifyReady: plugin('updates.notifyReady', undefined),
      checkForUpdate: plugin('updates.checkForUpdate', Promise.resolve(null)),
      getCurrentPackage: plugin('updates.getCurrentPackage', Promise.resolve(null)),
      sync(options, callbacks) {
        calls.push(['updates.sync', options]);
        Object.assign(update, callbacks);
      },
      restartApp: plugin('updates.restartApp', undefined),
    },
    biometrics: {
      isAvailable: plugin('biometrics.isAvailable', Promise.resolve(phone.biometrics ?? 'finger')),
      prompt(options) {
        calls.push(['biometrics.prompt', options]);
        return new Promise((pass, reject) => {
          control.check = { pass, fail: (message) => reject(new Error(message)) };
        });
      },
    },
    push: {
      init(options) {
        calls.push(['push.init', options]);
        pushListeners = {};
        return {
          on: listenIn(pushListeners),
          setBadgeNumber: plugin('push.setBadgeNumber', done),
        };
      },
    },
    mediaCapture: {
      MediaFile: CapturedFile,
      captureImage: plugin(
        'mediaCapture.captureImage',
        Promise.resolve([new CapturedFile('photo.jpg', '/dcim/photo.jpg', 'image/jpeg')]),
      ),
      captureVideo: plugin(
        'mediaCapture.captureVideo',
        Promise.resolve([new CapturedFile('clip.mp4', 'file:///dcim/clip.mp4', 'video/mp4')]),
      ),
    },
    fileTransfer: { upload: plugin('fileTransfer.upload', Promise.resolve('{}')) },
    fileSystem: {
      async open(...args) {
        calls.push(['fileSystem.open', ...args]);
        return { getFile: async (name) => openFile(name) };
      },
    },
    fileOpener: { open: plugin('fileOpener.open', done) },
    inAppBrowser: {
      open(...args) {
        calls.push(['inAppBrowser.open', ...args]);
        browserListeners = {};
        const listeners = browserListeners;
        const browser: InAppBrowserWindow = {
          addEventListener: listenIn(listeners),
          executeScript: plugin('inAppBrowser.executeScript', undefined),
          close() {
            calls.push(['inAppBrowser.close']);
            emit(listeners, 'exit');
          },
        };
        return browser;
      },
    },
  };
  for (const name of phone.without ?? []) delete bridge[name];
  window.deviceBridge = bridge;

  // Like the real bridge, call "deviceready" listeners that are added after the event fired.
  const listen = document.addEventListener;
  document.addEventListener = (...args: Parameters<typeof listen>) => {
    const [type, listener] = args;
    listen.apply(document, args);
    if (type !== 'deviceready' || !isReady) return;
    const event = new Event(type);
    if (typeof listener === 'function') setTimeout(() => listener.call(document, event));
  };

  const fire = (event: string) => void document.dispatchEvent(new Event(event));
  const control: FakeBridge = {
    calls,
    files,
    update,
    fire,
    ready() {
      isReady = true;
      fire('deviceready');
    },
    showKeyboard: () => void window.dispatchEvent(new Event('native.keyboardshow')),
    launch: (url) => window.handleOpenURL?.(url),
    browser: {
      loadStop: () => emit(browserListeners, 'loadstop'),
      message: (data) => emit(browserListeners, 'message', { data }),
      exit: () => emit(browserListeners, 'exit'),
    },
    push: (event, payload) => emit(pushListeners, event, payload),
    check: { pass() {}, fail() {} },
    remove() {
      document.addEventListener = listen;
      delete window.deviceBridge;
      delete window.fakeBridge;
    },
  };
  window.fakeBridge = control;
  return control;
}
