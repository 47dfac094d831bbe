import type { Store } from '../../store';
import { keepReadable, type PictureSize } from '../../store/files';
import { Canvas } from './canvas';
import { SCENES, type SceneName } from './scenes';

export const FORMATS = {
  landscape: { width: 1200, height: 800 },
  portrait: { width: 800, height: 1200 },
  square: { width: 1000, height: 1000 },
  panorama: { width: 1500, height: 500 },
} satisfies Record<string, PictureSize>;

export type Format = keyof typeof FORMATS;

/** A scene, its format unless it is a landscape, and a number for another view of the same. */
export type Picture = [scene: SceneName, format?: Format, view?: number];

/** Every platform of a process shows the same pictures, each drawn when it is first asked for. */
const drawn = new Map<string, Buffer>();

/** Keeps a picture and gives its address. */
export function keepPicture(store: Store, [scene, format = 'landscape', view = 1]: Picture) {
  const natural = FORMATS[format];
  const name = `${scene.replaceAll(' ', '-')}-${format}-${view}`;
  return keepReadable(store, `pictures/${name}.png`, {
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
