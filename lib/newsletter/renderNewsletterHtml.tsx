import type { LoadedSettings } from 'lib/settings/types';
import contentViewStyles from './contentView.css?raw';
import { fetchNewsletterSettings } from './fetchNewsletterSettings';
import type { NewsletterPost } from './NewsletterPost';
import { NewsletterPostList } from './NewsletterPostList';
import { renderStatic } from './renderStatic';

interface NewsletterContent {
  posts: readonly NewsletterPost[];
  /** If unset, they are fetched from `apiBaseUrl`. */
  settings?: LoadedSettings;
  apiBaseUrl?: string;
}

/**
 * Renders posts as HTML for an email, which needs neither scripts nor the app's styles. On failure
 * it logs the error and resolves with undefined.
 */
export async function renderNewsletterHtml({ posts, settings, apiBaseUrl }: NewsletterContent) {
  try {
    // Always waits, because React can't render synchronously inside the caller's effect.
    const loaded = await (settings ?? fetchNewsletterSettings(apiBaseUrl));
    const { styles, html } = renderStatic(
      <div>
        <NewsletterPostList posts={posts} settings={loaded} />
      </div>,
    );
    return `<style>${contentViewStyles}</style> <style>${styles}</style> ${html}`;
  } catch (error) {
    console.error(error);
  }
}
