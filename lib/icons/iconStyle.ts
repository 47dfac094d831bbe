import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

export type { IconDefinition };

/** The source shapes from which all styles of an icon are derived. */
export interface Outlines {
  solid: IconDefinition;
  regular?: IconDefinition;
}

export type IconStyle = 'regular' | 'solid' | 'light' | 'dualTone';

/** Turns a filled shape into an outline: a line of `width`, inset from the edge by `trim`. */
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

/** An icon in one style. Without `layers`, its `icon` data still renders as a filled shape. */
export interface StyledIcon extends IconDefinition {
  layers?: IconLayer[];
}

// Lines are 64 units wide in solid icons and 48 in regular ones. These pens thin solid lines and
// turn filled areas into outlines of about the same weight.
const regularPen: Pen = { trim: 10, width: 54 };
const lightPen: Pen = { trim: 16, width: 40 };
const thinnerPen: Pen = { trim: 8, width: 32 };
const innerPen: Pen = { trim: 0, width: 48 };

/** Icons like "circle-info", where a symbol (sign) is cut out of a background shape (plate). */
const SIGN_ON_PLATE =
  /^(gauge|(circle|square|triangle|diamond|folder|comment)-(?!half|nodes|notch|dollar-to|root|tree|slash))/;

const pathOf = ({ icon }: IconDefinition) => [icon[4]].flat().join('');

/** Splits the background shape from the cut-out symbol, so each can be styled separately. */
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
