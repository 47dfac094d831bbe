import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { styled, useDarkMode } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { parseUrl } from 'lib/url';
import { useEffect, useRef, useState } from 'react';

const RESIZE_DEBOUNCE = 200;
/** What a page with links may do. */
const LINKED = 'allow-same-origin allow-popups allow-popups-to-escape-sandbox';
/** The address of the page itself. A bare "#…" would lead to the app's. */
const WITHIN_PAGE = 'about:srcdoc#';

/** Links in pictures drawn in SVG may have an older name for it. */
const targetOf = (link: Element) => link.getAttribute('href') ?? link.getAttribute('xlink:href');

/**
 * Safari calls no listener in a page without scripts, so the links must work by themselves too: in a
 * new tab, or not at all if the sandbox allows none.
 */
function prepareLinks(page: Document) {
  for (const link of page.querySelectorAll('a, area')) {
    const target = targetOf(link);
    if (target?.startsWith('#')) link.setAttribute('href', WITHIN_PAGE + target.slice(1));
    else link.setAttribute('target', '_blank');
  }
}

interface SandboxedPageProps {
  html: string;
  title: string;
  onLoad?: () => void;
  /** Follows a link, which the page itself may not. A preview's links do nothing. */
  onLink?: (url: string) => void;
}

/** An HTML document in an iframe as tall as its content. Scripts and forms are blocked. */
export function SandboxedPage({ html, title, onLoad, onLink }: SandboxedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(0);
  const [isDark] = useDarkMode();
  const latestOnLink = useLatest(onLink);

  function measure() {
    // No body: still loading.
    const { body, documentElement } = frame.current?.contentDocument ?? {};
    const isHidden = !frame.current?.clientWidth;
    if (isHidden || !body || !documentElement) return;
    // The root's height includes the body's margins.
    setHeight(Math.max(body.scrollHeight, documentElement.offsetHeight));
  }
  function takeOverLinks() {
    const page = frame.current?.contentDocument;
    if (!page) return;
    prepareLinks(page);
    page.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a, area');
      const target = link && targetOf(link);
      if (!target) return;
      event.preventDefault();
      if (target.startsWith(WITHIN_PAGE)) {
        page.getElementById(target.slice(WITHIN_PAGE.length))?.scrollIntoView();
        return;
      }
      const url = parseUrl(target, page.baseURI);
      if (url) latestOnLink.current?.(url.href);
    });
  }
  const measureSoon = useDebounce(measure, RESIZE_DEBOUNCE);
  useEffect(() => {
    const observer = new ResizeObserver(() => measureSoon());
    if (frame.current) observer.observe(frame.current);
    return () => observer.disconnect();
  }, [measureSoon]);

  return (
    <Frame
      ref={frame}
      title={title}
      srcDoc={html}
      sandbox={onLink ? LINKED : 'allow-same-origin'}
      // Designs are made for a light background.
      style={{ height, background: isDark ? defaultTheme.color.white : undefined }}
      onLoad={() => {
        measure();
        takeOverLinks();
        onLoad?.();
      }}
    />
  );
}

const Frame = styled.iframe`
  display: block;
  width: 100%;
  border: 0;
  border-radius: 0.375rem;
`;
