type Attributes = Record<string, string>;

/** By URL: whether the script or style sheet has loaded. */
const requested = new Map<string, Promise<boolean>>();

function addToHead(tag: 'script' | 'link', url: string, attributes: Attributes) {
  const loaded =
    requested.get(url) ??
    new Promise<boolean>((resolve) => {
      const element = document.createElement(tag);
      for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value);
      element.onload = () => resolve(true);
      element.onerror = () => resolve(false);
      document.head.append(element);
    });
  requested.set(url, loaded);
  return loaded;
}

/** Runs an outside script, once per URL and page load. Resolves to whether it has loaded. */
export const loadScript = (src: string, attributes: Attributes = {}) =>
  addToHead('script', src, { ...attributes, src });

export const loadStyleSheet = (href: string) =>
  addToHead('link', href, { rel: 'stylesheet', href });

/** Only a page load gets rid of an outside script, and of what it knows about the member. */
export const hasOutsideScripts = () => requested.size > 0;
