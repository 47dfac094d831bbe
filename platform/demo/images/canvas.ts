import { encodePNG } from './png';

export interface Size {
  width: number;
  height: number;
}

/** Distance of a point to a shape's edge; negative inside. */
export type Shape = (x: number, y: number) => number;

interface Fill {
  /** Gradient stops from top to bottom; a single colour gives a solid fill. */
  colours: string[];
  opacity?: number;
  /** Width of a blurred edge. */
  soft?: number;
  /** Bounds of the area to paint: left, top, right, bottom. */
  within?: [number, number, number, number];
}

/**
 * A surface to paint on. Coordinates are resolution-independent: the height is 1 and the width is
 * the aspect ratio. Output in another aspect ratio is cropped to the centre.
 */
export class Canvas {
  private readonly pixels: Uint8Array;
  private readonly scale: number;
  private readonly left: number;
  private readonly top: number;

  constructor(
    readonly aspect: number,
    private readonly size: Size,
  ) {
    const { width, height } = size;
    this.pixels = new Uint8Array(width * height * 3);
    this.scale = Math.max(height, width / aspect);
    this.left = (aspect - width / this.scale) / 2;
    this.top = (1 - height / this.scale) / 2;
  }

  fill(shape: Shape, { colours, opacity = 1, soft = 0, within }: Fill): void {
    const [left, top, right, bottom] = within ?? [0, 0, this.aspect, 1];
    const edge = Math.max(soft, 1 / this.scale);
    const [x0, x1] = [this.column(left), this.column(right)];
    for (let row = this.row(top); row < this.row(bottom); row++) {
      const y = this.top + row / this.scale;
      const colour = mixed(colours, (y - top) / (bottom - top));
      for (let column = x0; column < x1; column++) {
        const cover = 0.5 - shape(this.left + column / this.scale, y) / edge;
        if (cover > 0) this.blend(column, row, colour, Math.min(cover, 1) * opacity);
      }
    }
  }

  /** Fills everything below a curve, given as y for each x. */
  fillBelow(line: (x: number) => number, { colours, opacity = 1 }: Fill): void {
    const { width, height } = this.size;
    const heights = Float64Array.from({ length: width }, (_, column) =>
      line(this.left + column / this.scale),
    );
    const highest = Math.min(...heights);
    for (let row = this.row(highest); row < height; row++) {
      const y = this.top + row / this.scale;
      const colour = mixed(colours, (y - highest) / (1 - highest));
      for (let column = 0; column < width; column++) {
        const cover = 0.5 + (y - (heights[column] ?? 0)) * this.scale;
        if (cover > 0) this.blend(column, row, colour, Math.min(cover, 1) * opacity);
      }
    }
  }

  /** Turns everything below the shore into water that reflects what is above it. */
  mirror(shore: number, colour: string, depth: number): void {
    const tint = mixed([colour], 0);
    const { width, height } = this.size;
    const from = this.row(shore);
    for (let row = from; row < height; row++) {
      const above = Math.max(0, 2 * from - row - 1);
      const far = (row - from) / this.scale;
      const shift = Math.round(Math.sin(far * far * 900) * far * 0.05 * this.scale);
      for (let column = 0; column < width; column++) {
        const source = (above * width + Math.min(Math.max(column + shift, 0), width - 1)) * 3;
        const target = (row * width + column) * 3;
        for (let i = 0; i < 3; i++) this.pixels[target + i] = this.pixels[source + i] ?? 0;
        this.blend(column, row, tint, depth + far * 0.4);
      }
    }
  }

  toPNG(): Buffer {
    return encodePNG(this.size.width, this.size.height, this.pixels);
  }

  private column(x: number): number {
    return Math.min(Math.max(Math.floor((x - this.left) * this.scale), 0), this.size.width);
  }

  private row(y: number): number {
    return Math.min(Math.max(Math.floor((y - this.top) * this.scale), 0), this.size.height);
  }

  private blend(column: number, row: number, { red, green, blue }: Colour, opacity: number): void {
    const { pixels } = this;
    const at = (row * this.size.width + column) * 3;
    const rest = 1 - opacity;
    pixels[at] = (pixels[at] ?? 0) * rest + red * opacity;
    pixels[at + 1] = (pixels[at + 1] ?? 0) * rest + green * opacity;
    pixels[at + 2] = (pixels[at + 2] ?? 0) * rest + blue * opacity;
  }
}

interface Colour {
  red: number;
  green: number;
  blue: number;
}

/** Interpolates a gradient between its first (0) and last (1) colour. */
function mixed(colours: string[], position: number): Colour {
  const at = Math.min(Math.max(position, 0), 1) * (colours.length - 1);
  const from = parsed(colours[Math.floor(at)]);
  const to = parsed(colours[Math.ceil(at)]);
  const between = (a: number, b: number) => a + (b - a) * (at % 1);
  return {
    red: between(from.red, to.red),
    green: between(from.green, to.green),
    blue: between(from.blue, to.blue),
  };
}

/** Parses a hex colour such as "#0B6E75". */
function parsed(hex = '#000000'): Colour {
  const part = (start: number) => Number.parseInt(hex.slice(start, start + 2), 16);
  return { red: part(1), green: part(3), blue: part(5) };
}
