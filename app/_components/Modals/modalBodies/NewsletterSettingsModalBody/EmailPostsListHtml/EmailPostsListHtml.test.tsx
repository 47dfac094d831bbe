/*
 * Renders the component as a signed-in user and checks the HTML it hands to its callback, with the
 * posts query working and failing. Both cases must report the mail layout exactly once.
 */
import { waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { EmailPostsListHtml } from './EmailPostsListHtml';

const WEEKLY = 1;

test.each([
  ['the posts of a newsletter', false],
  ['no posts if they could not be loaded', true],
])('reports %s, once', async (_, fails) => {
  const { control, render } = await signInAs('ada');
  if (fails) control.fail('GetNewsletterPosts');
  const onHtmlGenerated = vi.fn<(html: string) => void>();
  render(<EmailPostsListHtml newsletterId={WEEKLY} onHtmlGenerated={onHtmlGenerated} />);
  await waitFor(() => expect(onHtmlGenerated).toHaveBeenCalled());
  const [html = ''] = onHtmlGenerated.mock.lastCall ?? [];
  expect(html).toContain('max-width:600px');
  // A failed query must still report, with the layout but without the post.
  expect(html.includes('We are buying the old boathouse')).toBe(!fails);
  expect(onHtmlGenerated).toHaveBeenCalledOnce();
});
