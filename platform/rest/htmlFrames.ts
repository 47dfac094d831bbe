import { route } from './route';
import { Reply } from './send';

const WIDTH = 800;

/**
 * Reports the content's height from inside the sandbox. The script goes before the content, so that
 * an unclosed tag can't swallow it. Content sized relative to its frame (100vh plus a margin) would
 * grow forever, so height changes caused only by resizing the frame are not reported.
 */
const START = `<!doctype html><meta charset="utf-8"><script>
{
  let isResized, lastExcess;
  addEventListener('resize', () => {
    isResized = true;
    setTimeout(() => (isResized = false));
  });
  new ResizeObserver(() => {
    const height = document.documentElement.offsetHeight;
    const excess = height - innerHeight;
    if (!isResized || excess !== lastExcess) parent.postMessage(height, '*');
    lastExcess = excess;
  }).observe(document.documentElement);
}
</script>`;

/**
 * Displays untrusted HTML. This page has the client's origin, so the content goes into a nested
 * sandboxed iframe with an opaque origin, where scripts can't read the session.
 */
const PAGE = `<!doctype html>
<meta charset="utf-8">
<title>Content</title>
<style>
  body { margin: 0 }
  iframe { border: 0; display: block; width: ${WIDTH}px }
</style>
<iframe sandbox="allow-scripts" title="Content" scrolling="no"></iframe>
<script>
  const id = location.pathname.split('/').at(-1);
  const frame = document.querySelector('iframe');
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data.id === id) {
      frame.srcdoc = ${JSON.stringify(START).replaceAll('</', '<\\/')} + data.content;
    }
    if (source === frame.contentWindow && data > 0) {
      frame.style.height = data + 'px';
      parent.postMessage({ action: 'size', id, width: ${WIDTH}, height: data }, '*');
    }
  });
  parent.postMessage({ action: 'ready', id }, '*');
</script>`;

/** Allows inline scripts, inline styles and images, but no other network access. */
const POLICY =
  "default-src 'none'; script-src 'unsafe-inline'; style-src 'unsafe-inline'; img-src * data:; frame-src 'self'";

export const htmlFrameRoutes = [
  route(
    'GET /:app/views/iframe/:id',
    () =>
      new Reply(200, PAGE, {
        'Content-Type': 'text/html; charset=utf-8',
        'Content-Security-Policy': POLICY,
      }),
  ),
];
