/*
 * Checks the data URL built from an icon and a colour.
 */
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { expect, it } from 'vitest';
import { getSVGData } from './getSVGData';

it('returns a data URL that is safe inside a quoted CSS value', () => {
  const url = getSVGData({ icon: faChevronLeft, color: '#ff0000' });
  expect(url).toMatch(/^data:image\/svg\+xml;utf8,<svg xmlns="[^"]+" viewBox="0 0 1024 1024">/);
  // The hex colour must come out as `rgb()`, since a raw `#` would start the URL's fragment.
  expect(url).toContain('"rgb(255, 0, 0)"');
  expect(url).not.toMatch(/[#']/);
});
