/*
 * Checks what the icon preview ends up showing: an image, a designed icon, a fallback or a
 * placeholder. `renderIcon` returns functions that query the container at each call, so they see
 * the result of an error event or a rerender.
 */
import { act, fireEvent, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import type { ComponentProps } from 'react';
import { expect, it, vi } from 'vitest';
import { IconImageSvgPreview } from './IconImageSvgPreview';

const CDN = 'https://cdn.example.org';
const settings = { cdn_url: CDN, app_icon_url: `${CDN}/app.png` };

type Props = ComponentProps<typeof IconImageSvgPreview>;

async function renderIcon(props: Omit<Props, 'size'>) {
  const element = (changed: Partial<Props>) => (
    <IconImageSvgPreview size={256} {...props} {...changed} />
  );
  const { container, rerender } = await renderAs('ada', element({}), { settings });
  return {
    container,
    // Applies to the first props, so earlier changes are not kept.
    change: (changed: Partial<Props>) => rerender(element(changed)),
    image: () => container.querySelector('img'),
    glyph: () => container.querySelector('svg'),
  };
}

const globe = { name: 'faGlobe' };

it('loads the square crop for the rendered size, and falls back to the app icon', async () => {
  const { image } = await renderIcon({ src: `${CDN}/room.png` });
  // The icon renders at 128 pixels, half of `size`, yet the crop it loads is 256 pixels wide.
  expect(image()?.src).toBe(`${CDN}/room_256c256.png`);
  // Fired by hand, as the test environment loads no images.
  fireEvent.error(image() as HTMLImageElement);
  expect(image()?.src).toBe(`${CDN}/app_256c256.png`);
});

it('renders the designed icon without loading an image, not even for its colours', async () => {
  // A valid SVG fill but no CSS colour, so theme colours take its place in all three fields.
  const color = 'url(//stranger.example/seen.svg)';
  const svgIcon = { ...globe, color, secondaryColor: color, backgroundColor: color };
  const { container, image, glyph } = await renderIcon({ src: `${CDN}/room.png`, svgIcon });
  expect(image()).toBeNull();
  expect(glyph()).not.toBeNull();
  expect(container.innerHTML).not.toContain('stranger');
});

it('treats an empty URL as a missing image until a new one arrives', async () => {
  const { image, glyph, change } = await renderIcon({ src: '', fallbackSvgIcon: globe });
  expect(image()).toBeNull();
  expect(glyph()).not.toBeNull();
  // A non-empty `src` replaces the stored one, and the image takes over from the fallback.
  change({ src: `${CDN}/new.png` });
  expect(image()?.src).toBe(`${CDN}/new_256c256.png`);
});

it('lazy-loads the icon set for an icon that is not bundled', async () => {
  const { container, glyph } = await renderIcon({ svgIcon: { name: 'faTractor' } });
  expect(container.querySelector('[aria-label="Loading..."]')).not.toBeNull();
  // Lets the pending import finish within `act`, so that the update it causes is rendered before
  // the glyph is looked for.
  await act(() => vi.dynamicImportSettled());
  await waitFor(() => expect(glyph()).not.toBeNull());
});
