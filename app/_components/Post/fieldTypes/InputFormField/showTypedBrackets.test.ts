import { filterHTML } from 'lib/storedHTML/filterHTML';
import { expect, test } from 'vitest';
import { showTypedBrackets } from './showTypedBrackets';

test.each([
  ['Jun <jun@tarn-thistle.example>', 'Jun &lt;jun@tarn-thistle.example>'],
  ['</jun> <br-x> <b>a</b><b', '&lt;/jun&gt; &lt;br-x&gt; <b>a</b>&lt;b'],
  ['<b>a</b><br/>&lt;i&gt; &amp; <!-- b -->c', '<b>a</b><br>&lt;i&gt; &amp; c'],
  ['<x<img src=x onerror=alert(1)><script>alert(1)</script>', '&lt;x<img src="x">'],
  ['<title><x></title><img src=x onerror=alert(1)>', '<img src="x">'],
])('readers see what stands in angle brackets: %s', (typed, shown) => {
  expect(filterHTML(showTypedBrackets(typed))).toBe(shown);
});

test('a page of its own stays as it is', () => {
  const page = '<htmlcode><svg></svg>';
  expect(showTypedBrackets(page)).toBe(page);
});
