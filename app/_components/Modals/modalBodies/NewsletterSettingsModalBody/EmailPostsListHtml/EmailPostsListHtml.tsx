import { useNewsletterPosts } from 'app/vantor/hooks/newsletters/query/useNewsletterPosts';
import { renderNewsletterHtml } from 'lib/newsletter/renderNewsletterHtml';
import { useSettings } from 'lib/ui';
import { useEffect, useEffectEvent } from 'react';

interface EmailPostsListHtmlProps {
  /** A saved newsletter. */
  newsletterId: number;
  /** Receives the rendered posts, again after each change; empty if rendering failed. */
  onHtmlGenerated: (html: string) => void;
}

/** Renders the posts that a newsletter would send now. Shows nothing itself. */
export function EmailPostsListHtml({ newsletterId, onHtmlGenerated }: EmailPostsListHtmlProps) {
  const { loading, data: posts } = useNewsletterPosts({ newsletterId });
  const { settings } = useSettings();
  const report = useEffectEvent(onHtmlGenerated);

  useEffect(() => {
    if (loading) return;
    let isLatest = true;
    void renderNewsletterHtml({ posts, settings }).then((html = '') => {
      if (isLatest) report(html);
    });
    return () => {
      isLatest = false;
    };
  }, [loading, posts, settings]);

  return null;
}
