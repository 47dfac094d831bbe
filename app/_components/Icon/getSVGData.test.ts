import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { expect, it } from 'vitest';
import { getSVGData } from './getSVGData';

it('gives an address that a quoted style sheet value can hold', () => {
  const address = getSVGData({ icon: faChevronLeft, color: '#ff0000' });
  expect(address).toMatch(/^data:image\/svg\+xml;utf8,<svg xmlns="[^"]+" viewBox="0 0 1024 1024">/);
  expect(address).toContain('"rgb(255, 0, 0)"');
  expect(address).not.toMatch(/[#']/);
});
