import { lazy } from 'app/_helpers/lazy';
import { hasFrameMarker } from 'lib/storedHTML/hasFrameMarker';
import type { StoredContent } from 'lib/storedHTML/ParsedContent';
import { memo, Suspense } from 'react';

const ParsedContent = lazy(async () => {
  const { WebParsedContent } = await import('./WebParsedContent');
  return { default: WebParsedContent };
});

/** Preloads the renderer, so that content is part of the first paint. */
export const preloadHTMLContent = ParsedContent.preload;

const IframeContent = lazy(() => import('./IframeContent'));

interface MessageHTMLContentProps extends StoredContent {
  /** Whether it was stored as a page with scripts of its own, which servers take from few. */
  isPage?: boolean;
}

/** Renders HTML as the server stores it; nothing shows while the renderer loads. */
export const MessageHTMLContent = memo(function MessageHTMLContent({
  textContent,
  isPage = hasFrameMarker(textContent),
  shouldEmbedLinks = 'append',
  ...content
}: MessageHTMLContentProps) {
  return (
    <Suspense>
      {isPage ? (
        <IframeContent textContent={textContent} />
      ) : (
        <ParsedContent textContent={textContent} shouldEmbedLinks={shouldEmbedLinks} {...content} />
      )}
    </Suspense>
  );
});
