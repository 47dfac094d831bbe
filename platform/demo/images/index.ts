import type { Store } from '../../store';
import { type ImageSize, storeReadable } from '../../store/files';
import { Canvas } from './canvas';
import { SCENES, type SceneName } from './scenes';

export const FORMATS = {
  landscape: { width: 1200, height: 800 },
  portrait: { width: 800, height: 1200 },
  square: { width: 1000, height: 1000 },
  panorama: { width: 1500, height: 500 },
} satisfies Record<string, ImageSize>;

export type Format = keyof typeof FORMATS;

/** A scene, its format (landscape by default), and a number that picks a variation. */
export type ImageSeed = [scene: SceneName, format?: Format, view?: number];

/** Images are generated on first request and cached for all platforms in the process. */
const drawn = new Map<string, Buffer>();

/** Stores an image and returns its URL. */
export function storeImage(store: Store, [scene, format = 'landscape', view = 1]: ImageSeed) {
  const natural = FORMATS[format];
  const name = `${scene.replaceAll(' ', '-')}-${format}-${view}`;
  return storeReadable(store, `pictures/${name}.png`, {
    type: 'image/png',
    read(size = natural) {
      const key = `${name} ${size.width} ${size.height}`;
      const known = drawn.get(key);
      if (known) return known;
      const canvas = new Canvas(natural.width / natural.height, size);
      SCENES[scene](canvas, view);
      const picture = canvas.toPNG();
      drawn.set(key, picture);
      return picture;
    },
  });
}
