/*
 * Checks how typed text becomes a colour, first in the parser alone and then in the rendered
 * field. The field is tried inside small forms that hold its value, as it reports each change to
 * its parent and shows what comes back.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { ColorPicker } from './ColorPicker';
import { type ColorValue, parseHex, toColorText } from './colorValue';

// "#" is optional, and three digits are doubled. In rgb() each number becomes two hex digits: 255
// is ff and 16 is 10.
it.each([
  ['#1A73E8', '1a73e8'],
  [' 1a73e8 ', '1a73e8'],
  ['#abc', 'aabbcc'],
  ['rgb(255, 0, 16)', 'ff0010'],
  ['#1a73', null],
  ['', null],
])('reads "%s" as %s', (text, hex) => expect(parseHex(text)).toBe(hex));

/**
 * Stores only the colour's text, so an error can be shown only from what the field itself
 * remembers. The button changes the colour from outside.
 */
function Form() {
  const [color, setColor] = useState('#112233');
  return (
    <>
      <ColorPicker label="Accent" value={color} onChange={(to) => setColor(toColorText(to))} />
      <button type="button" onClick={() => setColor('#ffffff')}>
        {color}
      </button>
    </>
  );
}

it('keeps typed text in the field, and never hands over digits that are no colour', async () => {
  await renderAs('ada', <Form />);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Accent' });
  const stored = screen.getByRole('button', { name: '#112233' });
  const shown = () => [field.value, stored.textContent, screen.queryByRole('alert') !== null];

  fireEvent.change(field, { target: { value: '#zz' } });
  // Every typed colour starts as none.
  expect(shown()).toEqual(['#zz', '#112233', false]);
  fireEvent.blur(field);
  expect(shown()).toEqual(['#zz', '#112233', true]);
  fireEvent.change(field, { target: { value: '#abc' } });
  expect(shown()).toEqual(['#abc', '#aabbcc', false]);
  // Five digits are no colour. The stored value goes back to #112233 and not to #aabbcc, because
  // the field falls back to the colour it had before the typing began.
  fireEvent.change(field, { target: { value: '#abcde' } });
  fireEvent.blur(field);
  expect(shown()).toEqual(['#abcde', '#112233', true]);
  fireEvent.click(stored);
  expect(shown()).toEqual(['#ffffff', '#ffffff', false]);
});

it('takes an emptied field for no colour only where there need not be one', async () => {
  const onChange = vi.fn();
  const onClear = vi.fn();
  await renderAs(
    'ada',
    <>
      <ColorPicker label="Ring" value="#112233" onChange={onChange} />
      <ColorPicker label="Background" value="#112233" onChange={onChange} onClear={onClear} />
    </>,
  );
  // "Ring" has no `onClear`, so it reports the empty text as invalid along with its old digits.
  // "Background" calls `onClear` instead, which leaves one alert in all.
  for (const name of ['Ring', 'Background']) {
    const field = screen.getByRole('textbox', { name });
    fireEvent.change(field, { target: { value: '' } });
    fireEvent.blur(field);
  }
  expect(onChange.mock.calls).toEqual([[expect.objectContaining({ hex: '112233', text: '' })]]);
  expect(onClear).toHaveBeenCalledOnce();
  expect(screen.getAllByRole('alert')).toHaveLength(1);
});

/**
 * Keeps the whole value with its `text` and `error`. Closing unmounts the field, so a reopened one
 * can restore invalid text only from there.
 */
function Panel() {
  const [color, setColor] = useState<ColorValue>({ hex: '112233' });
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      {isOpen && <ColorPicker label="Accent" value={color} onChange={setColor} />}
      <button type="button" onClick={() => setIsOpen(!isOpen)}>
        Panel
      </button>
    </>
  );
}

it('still shows invalid text after its panel was closed', async () => {
  await renderAs('ada', <Panel />);
  const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Accent' });
  fireEvent.change(field(), { target: { value: '#zz' } });
  const toggle = screen.getByRole('button', { name: 'Panel' });
  fireEvent.click(toggle);
  fireEvent.click(toggle);
  expect(field().value).toBe('#zz');
  // No blur follows the reopening, so the alert has to be there at once.
  expect(screen.getByRole('alert')).toBeTruthy();
});
