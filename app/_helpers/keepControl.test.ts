import { expect, test } from 'vitest';
import { keepControl } from './keepControl';

test('what is mounted anew keeps the focus and the caret', () => {
  const form = document.body.appendChild(document.createElement('form'));
  form.innerHTML = '<p><input value="Plum"></p><p><label>Size <input value="Large"></label></p>';
  const size = () => form.querySelectorAll('input')[1];
  size()?.focus();
  size()?.setSelectionRange(2, 2);
  const before = size();
  keepControl(() => form.lastElementChild?.replaceWith(form.lastElementChild.cloneNode(true)));
  expect(size()).not.toBe(before);
  expect(document.activeElement).toBe(size());
  expect(size()?.selectionStart).toBe(2);
  form.remove();
});
