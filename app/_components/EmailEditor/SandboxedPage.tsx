import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { styled, useDarkMode } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { parseUrl } from 'lib/url';
import { useEffect, useRef, useState } from 'react';

const RESIZE_DEBOUNCE = 200;

interface SandboxedPageProps {
  html: string;
  title: string;
  onLoad?: () => void;
  /** Follows a link, which the page itself may not. A preview's links do nothing. */
  onLink?: (url: string) => void;
}

/** An HTML document in an iframe as tall as its content. Scripts, forms and popups are blocked. */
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
    page?.addEventListener('click', (event) => {
      // Pictures drawn in SVG may hold links too.
      const link = (event.target as Element).closest('a, area');
      const target = link?.getAttribute('href') ?? link?.getAttribute('xlink:href');
      if (!target) return;
      event.preventDefault();
      if (target.startsWith('#')) return page.getElementById(target.slice(1))?.scrollIntoView();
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
      sandbox="allow-same-origin"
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
