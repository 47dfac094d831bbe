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
  /** The files that pictures in the text stand for. */
  inlineAttachments?: readonly InlineAttachment[] | null;
  /** Where the players of linked videos go; without it, addresses in the text stay plain words. */
  shouldEmbedLinks?: LinkMode;
  hideVimeoEmbeds?: boolean;
}

/**
 * Draws HTML that members wrote, with chips in place of names and of addresses that lead into the app.
 * Without the app's bindings, as in a mail, chips show paths and lead nowhere.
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
