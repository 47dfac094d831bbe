/*
 * Paints pictures by layering shapes on a canvas from back to front, so the order of the fills
 * decides what covers what. Most scenes come from factories that take a palette and return a
 * function of canvas and seed; the outdoor ones start with backdrop and carry on with the number
 * sequence it returns. Adding or moving a next() call therefore shifts all later draws of that
 * scene. Heights run from 0 at the top to 1 at the bottom, and widths up to the canvas's aspect.
 */
import { numbers } from '../numbers';
import type { Canvas } from './canvas';
import { box, disc, everywhere, hills, peak, turned } from './shapes';

type Scene = (canvas: Canvas, seed: number) => void;

/** Sky from top to horizon, hills from far to near, and the colour of sun or moon. */
interface Light {
  /**
   * The first colour also tints the water in mirror, and the last is what the hills fade into at
   * their feet.
   */
  sky: string[];
  hills: string[];
  sun: string;
  /**
   * The y of its centre, so a smaller value is higher in the sky. Hills start around 0.42 and are
   * painted later, so they can cover a sun at 0.5.
   */
  height: number;
}

const LIGHTS: Record<string, Light> = {
  dawn: {
    sky: ['#3E5C8A', '#D98E8B', '#F9D7A8'],
    hills: ['#B98C97', '#86708A', '#544F73', '#2E3350'],
    sun: '#FFF1CF',
    height: 0.44,
  },
  noon: {
    sky: ['#4C9ACB', '#A9D6E5', '#EAF5EE'],
    hills: ['#9CC3BF', '#6FA08C', '#47795A', '#2B5339'],
    sun: '#FFFBE6',
    height: 0.16,
  },
  dusk: {
    sky: ['#2B2A55', '#A4496B', '#F58A5B'],
    hills: ['#8C4566', '#5E3459', '#3A2547', '#1D1630'],
    sun: '#FFD9A0',
    height: 0.5,
  },
  night: {
    sky: ['#0B1430', '#1C2F57', '#3D5A80'],
    hills: ['#2F4668', '#22344F', '#152338', '#0A1322'],
    sun: '#F4F1DE',
    height: 0.2,
  },
  fog: {
    sky: ['#AEBFC6', '#CED8D9', '#E9ECE7'],
    hills: ['#C3CFD0', '#A2B3B5', '#7A8F92', '#4F666A'],
    sun: '#FFFFFF',
    height: 0.3,
  },
};

function backdrop(canvas: Canvas, { sky, hills: colours, sun, height }: Light, seed: number) {
  const next = numbers(seed);
  const place = canvas.aspect * (0.2 + next() * 0.6);
  // Ending the area at 0.72 lets the gradient reach its last colour near the horizon. The hills
  // cover the rows below.
  canvas.fill(everywhere, { colours: sky, within: [0, 0, canvas.aspect, 0.72] });
  // A tiny disc with a very wide soft edge makes the glow: about 0.27 opaque in the middle, fading
  // out 0.27 from the centre.
  canvas.fill(disc(place, height, 0.02), { colours: [sun], opacity: 0.5, soft: 0.5 });
  canvas.fill(disc(place, height, 0.05), { colours: [sun] });
  colours.forEach((colour, index) => {
    // Nearer hills sit lower and are flatter and smoother: the first has height 0.42, rise 0.075
    // and 6 waves, the fourth 0.645, 0.033 and 3.
    const line = hills(next, 0.42 + index * 0.075, 0.075 - index * 0.014, 6 - index);
    canvas.fillBelow(line, { colours: [colour, sky.at(-1) ?? colour] });
  });
  return next;
}

/** The lake with its hills, and pines on the near shore. */
const tarn =
  (light: Light): Scene =>
  (canvas, seed) => {
    const next = backdrop(canvas, light, seed);
    const near = light.hills.at(-1) ?? '';
    for (let x = next() * 0.1; x < canvas.aspect; x += 0.02 + next() * 0.09) {
      // Taller pines are also wider: a top at 0.5 gives a half width of 0.044, one at 0.6 gives
      // 0.022. They reach to 0.71, just past the shore at 0.7, so no gap shows above the water.
      const top = 0.6 - next() * 0.1;
      const half = (0.7 - top) * 0.22;
      canvas.fill(peak(x, top, 0.71, half), {
        colours: [near],
        within: [x - half, top, x + half, 0.72],
      });
    }
    // This has to come last, because it copies the pixels painted so far. The tint grows from 0.18
    // at the shore to about 0.3 at the bottom.
    canvas.mirror(0.7, light.sky[0] ?? '', 0.18);
  };

/** Rows of tea and herbs that follow the slope. */
const gardens =
  (light: Light, rows: string[]): Scene =>
  (canvas, seed) => {
    const next = backdrop(canvas, light, seed);
    const slope = hills(next, 0, 0.05, 3);
    const count = 16;
    for (let row = 0; row < count; row++) {
      // The power bunches distant rows together: neighbouring rows are about 0.004 apart at the
      // far end and 0.044 at the near end. Far rows come first, since each fill covers everything
      // below its line.
      const depth = (row / count) ** 1.7;
      const wave = 0.006 + depth * 0.012;
      canvas.fillBelow(
        (x) =>
          0.6 +
          depth * 0.44 +
          slope(x) * (1 - depth * 0.5) +
          Math.abs(Math.sin((x * 24) / (0.5 + depth * 2) + row)) * wave,
        { colours: [rows[row % rows.length] ?? ''] },
      );
    }
  };

/** Boats at their moorings. */
const harbour =
  (light: Light, sails: string[]): Scene =>
  (canvas, seed) => {
    const next = backdrop(canvas, light, seed);
    sails.forEach((sail, index) => {
      // Each boat keeps to the middle of its own strip. With three sails, an aspect of 1.5 and a
      // draw of 0.5, the first stands at 0.25.
      const x = ((index + 0.3 + next() * 0.4) * canvas.aspect) / sails.length;
      const [top, water] = [0.3 + next() * 0.12, 0.7];
      const within: [number, number, number, number] = [x - 0.16, top, x + 0.16, water];
      canvas.fill(box(x - 0.004, top, x + 0.004, water), { colours: ['#3B2F2A'], within });
      // The maximum of three edge distances is negative only inside all three, which gives a
      // triangle: upright on the mast side, slanting on the other, and cut off 0.07 above the
      // water.
      canvas.fill((px, y) => Math.max(x + 0.01 - px, px - x - (y - top) * 0.36, y - water + 0.07), {
        colours: [sail],
        within,
      });
      canvas.fill(turned(x, water - 0.05, water, [0.13, 0.12, 0.08]), {
        colours: ['#F4EFE6', '#8C3B2A'],
        within: [x - 0.16, water - 0.05, x + 0.16, water],
      });
    });
    canvas.mirror(0.7, light.sky[0] ?? '', 0.25);
  };

/**
 * Half widths from rim to foot, spaced evenly over the height. The widest, 0.14, becomes 0.175 at
 * the largest fit in glass and so stays inside the painted area of 0.2 to each side.
 */
const VASES = [
  [0.035, 0.03, 0.05, 0.12, 0.14, 0.1, 0.06],
  [0.09, 0.07, 0.04, 0.035, 0.07, 0.11, 0.07],
  [0.02, 0.022, 0.025, 0.09, 0.1, 0.1, 0.095],
  [0.11, 0.115, 0.1, 0.03, 0.015, 0.015, 0.08],
];

/** Blown glass on a shelf against a wall. */
const glass =
  (wall: string[], colours: string[]): Scene =>
  (canvas, seed) => {
    const next = numbers(seed);
    const shelf = 0.84;
    canvas.fill(everywhere, { colours: wall });
    canvas.fill(disc(canvas.aspect * 0.3, 0.2, 0.1), {
      colours: ['#FFFFFF'],
      opacity: 0.35,
      soft: 0.9,
    });
    canvas.fillBelow(() => shelf - 0.05, { colours: ['#B98F65', '#7B5636'] });
    colours.forEach((colour, index) => {
      const x = ((index + 0.5) * canvas.aspect) / colours.length;
      const top = 0.22 + next() * 0.22;
      const radii = VASES[(index + seed) % VASES.length] ?? [];
      // Shrinks the vases when their strips are narrow: three on a square canvas get 1 / 3 / 0.3,
      // about 1.11, and on a 1.5 wide one the limit of 1.25.
      const fit = Math.min(1.25, canvas.aspect / colours.length / 0.3);
      const form = radii.map((radius) => radius * fit);
      const within: [number, number, number, number] = [x - 0.2, top, x + 0.2, shelf];
      canvas.fill(disc(x + 0.05, shelf, 0.13 * fit, 0.16), {
        colours: ['#3B2616'],
        opacity: 0.4,
        soft: 0.05,
      });
      canvas.fill(turned(x, top, shelf, form), {
        colours: [colour, '#FFFFFF', colour],
        opacity: 0.78,
        within,
      });
      const inner = form.map((radius) => radius * 0.8);
      canvas.fill(turned(x, top, shelf - 0.01, inner), {
        colours: [colour],
        opacity: 0.55,
        soft: 0.03,
        within,
      });
      const shine = form.map((radius) => radius * 0.09);
      // Adding to px moves the highlight left, by half the vase's radius at mid-height.
      canvas.fill((px, y) => turned(x, top, shelf, shine)(px + 0.5 * (form[3] ?? 0), y), {
        colours: ['#FFFFFF'],
        opacity: 0.6,
        soft: 0.01,
        within: [x - 0.2, top + 0.12, x + 0.2, shelf - 0.08],
      });
    });
  };

/** A pot's worth of tea, steaming. */
const cup =
  (cloth: string[], china: string, tea: string): Scene =>
  (canvas, seed) => {
    const next = numbers(seed);
    const x = canvas.aspect / 2;
    canvas.fill(everywhere, { colours: cloth });
    // The only draw in this scene, so views of a cup differ just in where the stripes start.
    for (let stripe = next() * 0.1; stripe < canvas.aspect; stripe += 0.16) {
      canvas.fill(box(stripe, 0, stripe + 0.05, 1), {
        colours: ['#FFFFFF'],
        opacity: 0.12,
        within: [stripe - 0.01, 0, stripe + 0.06, 1],
      });
    }
    canvas.fill(disc(x + 0.03, 0.6, 0.4, 0.9), { colours: ['#000000'], opacity: 0.3, soft: 0.08 });
    canvas.fill(disc(x, 0.56, 0.39, 0.9), { colours: [china] });
    canvas.fill(disc(x, 0.56, 0.35, 0.9), { colours: ['#FFFFFF', china], opacity: 0.5 });
    // The handle comes before the cup, whose disc of radius 0.24 then hides the handle's inner
    // end.
    canvas.fill(box(x + 0.2, 0.5, x + 0.36, 0.6, 0.05), { colours: [china] });
    canvas.fill(disc(x + 0.02, 0.57, 0.25, 0.95), {
      colours: ['#000000'],
      opacity: 0.22,
      soft: 0.04,
    });
    canvas.fill(disc(x, 0.54, 0.24, 0.95), { colours: ['#FFFFFF', china] });
    canvas.fill(disc(x, 0.54, 0.205, 0.95), { colours: [tea] });
    canvas.fill(disc(x - 0.06, 0.46, 0.07, 0.6), {
      colours: ['#FFFFFF'],
      opacity: 0.3,
      soft: 0.06,
    });
    for (const side of [-0.07, 0.02, 0.1]) {
      canvas.fill(
        (px, y) => Math.abs(px - x - side - Math.sin(y * 14 + side * 40) * 0.02) - 0.008,
        { colours: ['#FFFFFF'], opacity: 0.4, soft: 0.03, within: [x - 0.2, 0.08, x + 0.2, 0.46] },
      );
    }
  };

/** Honeycomb, some cells full, some capped. */
const comb: Scene = (canvas, seed) => {
  const next = numbers(seed);
  const size = 0.085;
  canvas.fill(everywhere, { colours: ['#C77F1A', '#8A4B0F'] });
  for (let row = 0; row * size * 1.5 < 1 + size; row++) {
    for (let column = 0; column * size * Math.sqrt(3) < canvas.aspect + size; column++) {
      // Odd rows move half a cell to the right, so that the hexagons interlock.
      const x = (column + (row % 2) / 2) * size * Math.sqrt(3);
      const y = row * size * 1.5;
      const cell = (px: number, py: number) => {
        const [dx, dy] = [Math.abs(px - x), Math.abs(py - y)];
        // Distance to a hexagon with a corner at the top. Touching cells would need about 0.866
        // instead of 0.79; the difference leaves wax walls some 0.013 thick.
        return Math.max(dx, dx / 2 + (dy * Math.sqrt(3)) / 2) - size * 0.79;
      };
      const colours = [
        ['#FFD56B', '#F2A93B'],
        ['#E88F1F', '#B9640F'],
        ['#F6E3B0', '#E6BE6A'],
      ][Math.floor(next() * 3)] ?? [''];
      canvas.fill(cell, { colours, within: [x - size, y - size, x + size, y + size] });
      canvas.fill(disc(x - 0.02, y - 0.03, 0.012), {
        colours: ['#FFFFFF'],
        opacity: 0.6,
        soft: 0.02,
        within: [x - size, y - size, x + size, y + size],
      });
    }
  }
};

/** Thistles in the late light. */
const thistles =
  (light: Light, bloom: string): Scene =>
  (canvas, seed) => {
    const next = backdrop(canvas, light, seed);
    for (let i = 0; i < canvas.aspect * 9; i++) {
      const x = next() * canvas.aspect;
      const y = 0.42 + next() * 0.4;
      // Lower on the canvas means nearer, so larger: 0.022 at y 0.42 and 0.062 at y 0.82.
      const size = 0.02 + (y - 0.4) * 0.1;
      const lean = (next() - 0.5) * 0.2;
      canvas.fill((px, py) => Math.abs(px - x - (py - y) * lean) - size * 0.1, {
        colours: ['#5E7F4B', '#2F4A2C'],
        within: [x - 0.15, y, x + 0.15, 1],
      });
      for (let ray = -3; ray <= 3; ray++) {
        const [dx, dy] = [Math.sin(ray * 0.3), -Math.cos(ray * 0.3)];
        canvas.fill(
          (px, py) => {
            // Projects the point onto the ray and clamps it to the ray's ends. The distance to
            // that nearest spot, less a radius, gives a stroke with round ends.
            const along = Math.min(Math.max(((px - x) * dx + (py - y) * dy) / (size * 1.9), 0), 1);
            const reach = along * size * 1.9;
            return Math.hypot(px - x - dx * reach, py - y - dy * reach) - size * 0.2;
          },
          { colours: [bloom], within: [x - size * 2.4, y - size * 2.4, x + size * 2.4, y + size] },
        );
      }
      // Painted after the rays to cover the place where they meet.
      canvas.fill(disc(x, y + size * 0.4, size * 0.75, 0.95), {
        colours: ['#7FA05F', '#3F5F38'],
        within: [x - size, y - size, x + size, y + size * 1.4],
      });
    }
  };

const { dawn, noon, dusk, night, fog } = LIGHTS as Record<
  'dawn' | 'noon' | 'dusk' | 'night' | 'fog',
  Light
>;

/**
 * The keys become SceneName and part of the stored picture's path, so renaming one changes both.
 * For boats and glass, the number of colours in the last list is the number of objects.
 */
export const SCENES = {
  'tarn at dawn': tarn(dawn),
  'tarn at noon': tarn(noon),
  'tarn at dusk': tarn(dusk),
  'tarn at night': tarn(night),
  'tarn in fog': tarn(fog),
  'tea rows': gardens(noon, ['#3F7D4A', '#5C9A55', '#2F6B41']),
  'lavender rows': gardens(dusk, ['#6D5A9C', '#8E78BD', '#4C3F78']),
  'herb rows': gardens(dawn, ['#7C9A4E', '#A5B665', '#566F3A']),
  'boats at noon': harbour(noon, ['#FFFFFF', '#C65D2E', '#F3E3C3']),
  'boats at dusk': harbour(dusk, ['#F7D9C4', '#0B6E75']),
  'green glass': glass(['#EFE6DA', '#D9C7B0'], ['#2E8C74', '#8DC3A7', '#0B6E75']),
  'amber glass': glass(['#DCE6EA', '#B7C9D1'], ['#D0742B', '#E9B44C']),
  'blue glass': glass(['#F3EDE4', '#E0D2C0'], ['#2F5D9B']),
  'black tea': cup(['#B5532A', '#93401F'], '#F5F0E6', '#7A2E12'),
  'green tea': cup(['#2F6F73', '#1F5257'], '#EFF3EE', '#B6B04A'),
  honeycomb: comb,
  thistles: thistles(dawn, '#B0488A'),
  'thistles at dusk': thistles(dusk, '#E0709B'),
} satisfies Record<string, Scene>;

export type SceneName = keyof typeof SCENES;
