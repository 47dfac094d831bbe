type Command = (...args: unknown[]) => void;

/** The pixel library reads these fields, and sets `callMethod` once it has loaded. */
interface PixelQueue extends Command {
  queue: IArguments[];
  push?: PixelQueue;
  loaded: boolean;
  version: string;
  callMethod?: Command;
}

declare global {
  interface Window {
    fbq?: PixelQueue;
    _fbq?: PixelQueue;
    Upscope?: Command & { q?: IArguments[] };
    Intercom?: Command;
    dataLayer?: IArguments[];
  }
}

/** A function that hands on its real `arguments` object: the services ignore a plain array. */
export const commandInto = (receive: (call: IArguments) => void): Command =>
  function command() {
    // biome-ignore lint/complexity/noArguments: see above
    receive(arguments);
  };

/** Defines the globals that collect calls until their service's library has loaded. */
export function installQueues() {
  if (!window.fbq) {
    const fbq: PixelQueue = Object.assign(
      commandInto((call) => (fbq.callMethod ? fbq.callMethod(...call) : fbq.queue.push(call))),
      { queue: [], loaded: true, version: '2.0' },
    );
    fbq.push = fbq;
    window.fbq = fbq;
    window._fbq ??= fbq;
  }
  if (typeof window.Upscope !== 'function') {
    const q: IArguments[] = [];
    window.Upscope = Object.assign(
      commandInto((call) => q.push(call)),
      { q },
    );
  }
}
