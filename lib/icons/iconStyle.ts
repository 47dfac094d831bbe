import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

export type { IconDefinition };

/** What an icon's drawings are made from. */
export interface Outlines {
  solid: IconDefinition;
  regular?: IconDefinition;
}

export type IconStyle = 'regular' | 'solid' | 'light' | 'dualTone';

/** Draws areas as contours: `trim` is taken off all around, `width` is what then stays as a line. */
export interface Pen {
  trim: number;
  width: number;
}

export interface IconLayer {
  path: string;
  /** Without one, the path is filled. */
  pen?: Pen;
  secondary?: boolean;
}

/** An icon as it is drawn in one style. Its `icon` data alone still give a plain, filled drawing. */
export interface StyledIcon extends IconDefinition {
  layers?: IconLayer[];
}

// Solid lines are 64 units wide, regular ones 48; these pens turn the former into such lines and
// areas into contours of about the same weight.
const regularPen: Pen = { trim: 10, width: 54 };
const lightPen: Pen = { trim: 16, width: 40 };
const thinnerPen: Pen = { trim: 8, width: 32 };
const innerPen: Pen = { trim: 0, width: 48 };

/** Signs on a plate, like "circle-info": the sign is a hole in the plate. */
const SIGN_ON_PLATE =
  /^(gauge|(circle|square|triangle|diamond|folder|comment)-(?!half|nodes|notch|dollar-to|root|tree|slash))/;

const pathOf = ({ icon }: IconDefinition) => [icon[4]].flat().join('');

/** A plate turns into a frame, and the hole in it into the sign itself. */
function splitPlate({ iconName }: IconDefinition, path: string) {
  const end = path.indexOf('z') + 1;
  if (!SIGN_ON_PLATE.test(iconName) || end === 0) return { plate: path, sign: '' };
  const [start = ''] = /^M[^a-z]+/i.exec(path) ?? [];
  return { plate: path.slice(0, end), sign: start + path.slice(end) };
}

function contour(icon: IconDefinition, pen: Pen, signPen?: Pen): IconLayer[] {
  const { plate, sign } = splitPlate(icon, pathOf(icon));
  return sign
    ? [
        { path: plate, pen },
        { path: sign, pen: signPen },
      ]
    : [{ path: plate, pen }];
}

/** An icon in any style, made from its solid outline and, where there is one, its regular one. */
export function iconInStyle(
  style: IconStyle,
  solid: IconDefinition,
  regular?: IconDefinition,
): StyledIcon {
  switch (style) {
    case 'solid':
      return solid;
    case 'light':
      return regular
        ? { ...regular, layers: [{ path: pathOf(regular), pen: thinnerPen }] }
        : { ...solid, layers: contour(solid, lightPen, thinnerPen) };
    case 'dualTone':
      return {
        ...solid,
        layers: [
          { path: pathOf(solid), secondary: true },
          ...(regular?.icon[0] === solid.icon[0]
            ? [{ path: pathOf(regular) }]
            : contour(solid, innerPen)),
        ],
      };
    default:
      return regular ?? { ...solid, layers: contour(solid, regularPen) };
  }
}
