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

/** Renders HTML as the server stores it; nothing shows while the renderer loads. */
export const MessageHTMLContent = memo(function MessageHTMLContent({
  textContent,
  shouldEmbedLinks = 'append',
  ...content
}: StoredContent) {
  return (
    <Suspense>
      {hasFrameMarker(textContent) ? (
        <IframeContent textContent={textContent} />
      ) : (
        <ParsedContent textContent={textContent} shouldEmbedLinks={shouldEmbedLinks} {...content} />
      )}
    </Suspense>
  );
});
