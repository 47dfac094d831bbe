import type { StoredContent } from 'lib/storedHTML/ParsedContent';
import { type ComponentType, lazy, memo, Suspense, useState } from 'react';
import { IframeContent } from './IframeContent';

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

/** Draws HTML as the server stores it; nothing shows while the renderer loads. */
export const MessageHTMLContent = memo(function MessageHTMLContent({
  textContent,
  shouldEmbedLinks = 'append',
  ...content
}: StoredContent) {
  const [Content] = useState(() => Loaded ?? OnDemand);
  if (textContent.includes(FRAME_MARKER)) return <IframeContent textContent={textContent} />;
  return (
    <Suspense>
      <Content textContent={textContent} shouldEmbedLinks={shouldEmbedLinks} {...content} />
    </Suspense>
  );
});
