import createCache from '@emotion/cache';
import { CacheProvider } from '@emotion/react';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

/** "</style>" in a theme's value would end the element. In CSS, "\/" is the same as "/". */
const escapeStyles = (css: string) => css.replaceAll('</', '<\\/');

/**
 * Renders elements once, to HTML and the styles it needs. Uses a real root, because Emotion inserts
 * no styles during `renderToStaticMarkup`, and a document of its own, in which no image is loaded.
 */
export function renderStatic(elements: ReactNode) {
  const { head, body } = document.implementation.createHTMLDocument();
  const cache = createCache({ key: 'newsletter', container: head, speedy: false });
  const errors: unknown[] = [];
  const root = createRoot(body, { onUncaughtError: (error) => errors.push(error) });
  flushSync(() => root.render(<CacheProvider value={cache}>{elements}</CacheProvider>));
  const rendered = { styles: escapeStyles(head.textContent), html: body.innerHTML };
  root.unmount();
  if (errors.length > 0) throw errors[0];
  return rendered;
}
