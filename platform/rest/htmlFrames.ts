import { route } from './route';
import { Reply } from './send';

const WIDTH = 800;

/**
 * Reports the height of what a member wrote, from within the sandbox. It stands first, where nothing that
 * was left open in the content can swallow it. Content that is as high as its frame and a bit more would
 * grow without end, so a height that merely follows the frame's is not reported.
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
 * Shows HTML that must not touch the client. This page lies on the client's own origin, so what it is
 * given goes one frame deeper, into a sandbox without an origin: a script in it finds no session.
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

/** What is shown may draw and load pictures, and reach nothing else. */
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
