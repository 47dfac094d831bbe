import { memo, useMemo } from 'react';
import { ContentBox } from './ContentBox';
import { type ParsedContentBindings, ParsedContentContext } from './ParsedContentContext';
import { type LinkMode, parseContent } from './parseContent';
import type { InlineAttachment } from './resolveInlineImage';
import { VideoEmbed } from './VideoEmbed';
import { recogniseVideo } from './videos';

export interface StoredContent {
  /** The stored HTML. */
  textContent: string;
  /** The attachments that inline images refer to. */
  inlineAttachments?: readonly InlineAttachment[] | null;
  /** Where to embed players for linked videos. If unset, URLs in the text are not linkified. */
  shouldEmbedLinks?: LinkMode;
  hideVimeoEmbeds?: boolean;
}

/**
 * Renders member-written HTML, with chips for mentions, hashtags and internal links. Without the
 * app's bindings (in an email, for example), chips show paths and are not clickable.
 */
export const ParsedContent = memo(function ParsedContent({
  textContent,
  inlineAttachments,
  shouldEmbedLinks,
  hideVimeoEmbeds,
  onInlineMentionClick,
  onHashtagClick,
  onInternalLinkClick,
  useRoomHook,
  usePostHook,
  appDomainName,
  appIconUrl,
}: StoredContent & ParsedContentBindings) {
  const bindings = useMemo(
    () => ({
      onInlineMentionClick,
      onHashtagClick,
      onInternalLinkClick,
      useRoomHook,
      usePostHook,
      appDomainName,
      appIconUrl,
    }),
    [
      onInlineMentionClick,
      onHashtagClick,
      onInternalLinkClick,
      useRoomHook,
      usePostHook,
      appDomainName,
      appIconUrl,
    ],
  );
  const { elements, embedLinks } = parseContent(textContent, inlineAttachments, shouldEmbedLinks);
  const isWanted = (url: string) => !hideVimeoEmbeds || recogniseVideo(url)?.provider !== 'vimeo';
  return (
    <ParsedContentContext value={bindings}>
      <div className="fr-view">
        <ContentBox>
          {elements}
          {embedLinks.filter(isWanted).map((url) => (
            <VideoEmbed key={url} url={url} />
          ))}
        </ContentBox>
      </div>
    </ParsedContentContext>
  );
});
