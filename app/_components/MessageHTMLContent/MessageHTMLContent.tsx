import type { StoredContent } from 'lib/storedHTML/ParsedContent';
import { type ComponentType, lazy, memo, Suspense, useState } from 'react';

/** Marks content that members wrote as a page of its own. */
const FRAME_MARKER = '<htmlcode>';

let Loaded: ComponentType<StoredContent> | undefined;

/** Fetches the renderer ahead of the first content, which then stands in the first paint. */
export async function preloadHTMLContent() {
  const { WebParsedContent } = await import('./WebParsedContent');
  Loaded = WebParsedContent;
  return { default: WebParsedContent };
}

const OnDemand = lazy(preloadHTMLContent);
const IframeContent = lazy(() => import('./IframeContent'));

/** Draws HTML as the server stores it; nothing shows while the renderer loads. */
export const MessageHTMLContent = memo(function MessageHTMLContent({
  textContent,
  shouldEmbedLinks = 'append',
  ...content
}: StoredContent) {
  const [Content] = useState(() => Loaded ?? OnDemand);
  return (
    <Suspense>
      {textContent.includes(FRAME_MARKER) ? (
        <IframeContent textContent={textContent} />
      ) : (
        <Content textContent={textContent} shouldEmbedLinks={shouldEmbedLinks} {...content} />
      )}
    </Suspense>
  );
});
