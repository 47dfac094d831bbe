/*
 * Holds one component per outside service; they render nothing and work through effects. Each
 * builds its URL from the build's configuration, or takes it from the plugin, and hands it to a
 * shared loading hook. Calls to Facebook, Google and Upscope go into global queues and need not
 * wait for the library, whereas Intercom is called once its script has loaded.
 */
import { loadScript, loadStyleSheet } from 'app/_helpers/outsideScripts';
import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { CONFIG } from 'lib/config';
import { useEffect, useEffectEvent } from 'react';
import { commandInto } from './queues';

export type ScriptOptions = PluginOptions<'InjectableScript'>;

/** A service's script URL; empty if this build doesn't name the service. */
function serviceUrl(service: keyof typeof CONFIG.scriptServices, rest = '') {
  // An empty base is returned as it is, so that a path such as `/5.js` never becomes a URL by
  // itself.
  const base = CONFIG.scriptServices[service];
  return base && base + rest;
}

interface Script {
  src: string;
  id?: string;
  onLoad?: () => void;
}

function useScript({ src, id, onLoad }: Script) {
  // An effect event sees the latest callback without being a dependency, so a changed email or
  // hash doesn't run the loading effect again.
  const handleLoad = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    if (!src) return;
    // A load that has begun can't be called back. After an unmount or a change of URL, this flag
    // keeps its late result from calling the handler.
    let isCurrent = true;
    void loadScript(src, id ? { id } : {}).then((hasLoaded) => {
      if (hasLoaded && isCurrent) handleLoad();
    });
    return () => {
      isCurrent = false;
    };
  }, [src, id]);
}

export function IntercomChat({ intercomAppId = '', email, userHash }: ScriptOptions) {
  useScript({
    src: serviceUrl('intercomChat', `/widget/${intercomAppId}`),
    onLoad() {
      // The call runs inside a promise callback, where an uncaught error would become an unhandled
      // rejection.
      try {
        window.Intercom?.('boot', { app_id: intercomAppId, email, user_hash: userHash });
      } catch (error) {
        console.log(':ignore error', error);
      }
    },
  });
  return null;
}

/**
 * The script's URL is the same for every pixel. Each id queues its own `init` and `track`, so ids
 * 1 and 2 give four calls.
 */
export function FacebookPixel({ pixelId = 0 }: ScriptOptions) {
  useScript({ src: serviceUrl('facebookPixel') });
  useEffect(() => {
    if (!pixelId) return;
    window.fbq?.('init', pixelId);
    window.fbq?.('track', 'PageView');
  }, [pixelId]);
  return null;
}

const gtag = commandInto((call) => window.dataLayer?.push(call));

export function GooglePixel({ pixelId = 0 }: ScriptOptions) {
  useScript({ src: serviceUrl('googlePixel', `?id=${encodeURIComponent(pixelId)}`) });
  useEffect(() => {
    // Must come before the `gtag` calls, which drop their arguments if `dataLayer` doesn't exist.
    window.dataLayer ??= [];
    if (!pixelId) return;
    gtag('js', new Date());
    gtag('config', pixelId);
  }, [pixelId]);
  return null;
}

/** The service reads the site id from the hash of its own script's URL. */
export function AdTaxi({ siteId = 0 }: ScriptOptions) {
  useScript({ src: serviceUrl('adTaxi', `#site=${siteId}`) });
  return null;
}

export function Upscope({ upscopeId = 0 }: ScriptOptions) {
  const { displayName, email, alias } = useUser().data ?? {};
  useScript({ src: serviceUrl('upscope', `/${upscopeId}.js`) });
  // Runs again when the member's data arrives or changes, so a connection first queued without an
  // identity is followed by one that has it.
  useEffect(() => {
    if (!upscopeId) return;
    window.Upscope?.('init');
    window.Upscope?.('updateConnection', {
      uniqueId: email || displayName || '',
      identities: [displayName, email, alias].filter(Boolean),
    });
  }, [upscopeId, displayName, email, alias]);
  return null;
}

export function GenericUrl({ url = '', tagId }: ScriptOptions) {
  useScript({ src: url, id: tagId });
  return null;
}

const WIDGET = 'skyslope-widget';

export function Skyslope({ clientId = 0 }: ScriptOptions) {
  useEffect(() => {
    if (!serviceUrl('skyslope')) return;
    void loadStyleSheet(serviceUrl('skyslope', '.css'));
    void loadScript(serviceUrl('skyslope', '.esm.js'), { type: 'module' });
    void loadScript(serviceUrl('skyslope', '.js'), { nomodule: '' });
  }, []);
  useEffect(() => {
    // The widget is appended to the body, outside React's tree, and there is at most one: the
    // first client id wins.
    if (!clientId || document.querySelector(WIDGET)) return;
    const widget = document.createElement(WIDGET);
    widget.setAttribute('client-id', String(clientId));
    document.body.append(widget);
  }, [clientId]);
  return null;
}
