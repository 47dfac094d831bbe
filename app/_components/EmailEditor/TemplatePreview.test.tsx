/*
 * Checks the preview when a replacement arrives after the first render, when the design lacks a
 * required placeholder, and when there is no design. The small host component starts with no
 * replacements and adds one when its button is clicked, so the preview has already run once by
 * then. It prints the HTML handed back to it, which makes the result searchable outside the
 * preview's frame.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { TemplatePreview } from './TemplatePreview';

function Newsletter({ text }: { text: string }) {
  const [posts, setPosts] = useState('');
  const [html, setHTML] = useState('');
  const contents = [{ type: 'text', values: { text } }];
  return (
    <>
      <button type="button" onClick={() => setPosts('Late post')} />
      <output>{html}</output>
      <TemplatePreview
        designTemplate={{ body: { rows: [{ columns: [{ contents }] }] } }}
        replacements={
          posts ? [{ placeholder: '[POSTS]', replacementHTML: posts, required: true }] : []
        }
        onContentLoaded={(loaded) => setHTML(loaded)}
      />
    </>
  );
}

test('replacements that arrive late reach the e-mail', async () => {
  await renderAs('ada', <Newsletter text="News: [POSTS]" />);
  fireEvent.click(await screen.findByRole('button'));
  await screen.findByText(/News: Late post/);
});

// The click changes the placeholder list from `[]` to `[['[POSTS]', true]]`, which counts as a new
// design text, so the second run reports.
test('a missing placeholder is reported, and the design still shows', async () => {
  await renderAs('ada', <Newsletter text="News" />);
  fireEvent.click(await screen.findByRole('button'));
  await screen.findByText(
    'Your Template is missing required placeholder "[POSTS]" to display posts',
  );
  expect(screen.getByTitle('Preview').getAttribute('srcdoc')).toContain('News');
});

test('without a design, says so instead of loading for ever', async () => {
  await renderAs('ada', <TemplatePreview designTemplate={null} />);
  await screen.findByText('No design template provided');
  expect(screen.queryByText(/^Loading template/)).toBeNull();
});
