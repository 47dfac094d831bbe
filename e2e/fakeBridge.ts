import type { DeviceBridge, InAppBrowserWindow, MediaFile, SyncCallbacks } from '../lib/bridge';

interface FakePhone {
  platform?: DeviceBridge['platform'];
  packageName?: string;
  version?: string;
  /** What the device checks its owner by. */
  biometrics?: string;
  /** The bridge stays silent until `ready()` is called. */
  late?: boolean;
  /** Plugins that this shell lacks. */
  without?: (keyof DeviceBridge)[];
}

/** Drives a fake phone: what the client asked of it, and what the phone may report. */
export interface FakeBridge {
  /** Every plugin call as its name, such as "splashScreen.hide", and its arguments. */
  calls: [name: string, ...args: unknown[]][];
  /** Contents of the device's own files by name. */
  files: Record<string, Blob>;
  ready(): void;
  /** Fires one of the bridge's events on the document: "resume", "backbutton", "offline", "online", "logout". */
  fire(event: string): void;
  showKeyboard(): void;
  /** Opens the app by an address of its own scheme. */
  launch(url: string): void;
  /** What happens in the in-app browser that was opened last. */
  browser: { loadStop(): void; message(data: unknown): void; exit(): void };
  /** What the update service reports of the running update. */
  update: SyncCallbacks;
  /** An event of the push service: "registration", "notification" or "error". */
  push(event: string, payload: unknown): void;
  /** Ends the check of face or finger that the phone asks for. */
  check: { pass(): void; fail(message: string): void };
  /** Takes the phone away again. */
  remove(): void;
}

declare global {
  interface Window {
    fakeBridge?: FakeBridge;
  }
}

/**
 * Makes the page believe that it runs inside the phone app. Call it before the client's scripts load:
 * directly in a unit test, or by `page.addInitScript(installFakeBridge, phone)`. The browser gets this
 * function as text, so all of it has to stand inside. A test that needs another answer replaces the
 * plugin's function on `window.deviceBridge`.
 */
export function installFakeBridge(phone: FakePhone = {}): FakeBridge {
  type Listeners = Record<string, ((event: never) => void)[]>;
  const calls: FakeBridge['calls'] = [];
  const files: FakeBridge['files'] = {};
  const update: SyncCallbacks = {};
  let browserListeners: Listeners = {};
  let pushListeners: Listeners = {};
  let isReady = !phone.late;

  /** A plugin function that notes each call and always gives the same answer. */
  const plugin =
    <Answer>(name: string, answer: Answer) =>
    (...args: unknown[]) => {
      calls.push([name, ...args]);
      return answer;
    };
  const done = Promise.resolve();
  const listenIn = (listeners: Listeners) => (type: string, listener: (event: never) => void) => {
    listeners[type] = [...(listeners[type] ?? []), listener];
  };
  const tell = (listeners: Listeners, type: string, event?: unknown) => {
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
      localAddress: `local://${name}`,
      nativeAddress: `native://${name}`,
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
            tell(listeners, 'exit');
          },
        };
        return browser;
      },
    },
  };
  for (const name of phone.without ?? []) delete bridge[name];
  window.deviceBridge = bridge;

  // The real bridge also calls those who start to listen for "deviceready" after it was fired.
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
      loadStop: () => tell(browserListeners, 'loadstop'),
      message: (data) => tell(browserListeners, 'message', { data }),
      exit: () => tell(browserListeners, 'exit'),
    },
    push: (event, payload) => tell(pushListeners, event, payload),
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
