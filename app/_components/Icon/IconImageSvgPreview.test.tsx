import { act, fireEvent, render, waitFor } from '@testing-library/react';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider, type useSettings } from 'lib/ui';
import type { ComponentProps } from 'react';
import { expect, it, vi } from 'vitest';
import { IconImageSvgPreview } from './IconImageSvgPreview';

const CDN = 'https://cdn.example.org';
const settings = {
  app: { cdn_url: CDN, app_icon_url: `${CDN}/app.png` },
} as ReturnType<typeof useSettings>['settings'];

type Props = ComponentProps<typeof IconImageSvgPreview>;

function renderIcon(props: Omit<Props, 'size'>) {
  const element = (changed: Partial<Props>) => (
    <StaticSettingsProvider settings={settings}>
      <ThemeProvider theme={defaultTheme}>
        <IconImageSvgPreview size={256} {...props} {...changed} />
      </ThemeProvider>
    </StaticSettingsProvider>
  );
  const { container, rerender } = render(element({}));
  return {
    container,
    change: (changed: Partial<Props>) => rerender(element(changed)),
    image: () => container.querySelector('img'),
    glyph: () => container.querySelector('svg'),
  };
}

const globe = { name: 'faGlobe' };

it('loads the square crop for the rendered size, and falls back to the app icon', () => {
  const { image } = renderIcon({ src: `${CDN}/room.png` });
  expect(image()?.src).toBe(`${CDN}/room_256c256.png`);
  fireEvent.error(image() as HTMLImageElement);
  expect(image()?.src).toBe(`${CDN}/app_256c256.png`);
});

it('renders the designed icon without loading the image', () => {
  const { image, glyph } = renderIcon({ src: `${CDN}/room.png`, svgIcon: globe });
  expect(image()).toBeNull();
  expect(glyph()).not.toBeNull();
});

it('treats an empty URL as a missing image until a new one arrives', () => {
  const { image, glyph, change } = renderIcon({ src: '', fallbackSvgIcon: globe });
  expect(image()).toBeNull();
  expect(glyph()).not.toBeNull();
  change({ src: `${CDN}/new.png` });
  expect(image()?.src).toBe(`${CDN}/new_256c256.png`);
});

it('lazy-loads the icon set for an icon that is not bundled', async () => {
  const { container, glyph } = renderIcon({ svgIcon: { name: 'faTractor' } });
  expect(container.querySelector('[aria-label="Loading..."]')).not.toBeNull();
  await act(() => vi.dynamicImportSettled());
  await waitFor(() => expect(glyph()).not.toBeNull());
});
