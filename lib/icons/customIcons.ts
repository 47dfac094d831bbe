import { faMessage as regularMessage } from '@fortawesome/free-regular-svg-icons';
import { faMessage } from '@fortawesome/free-solid-svg-icons';
import type { IconDefinition } from './iconStyle';

/** Defines a custom icon that the free set lacks, on the same 512-unit grid. */
const defineIcon = (
  iconName: IconDefinition['iconName'],
  width: number,
  path: string,
): IconDefinition => ({
  prefix: 'fas',
  iconName,
  icon: [width, 512, [], '', path],
});

// Non-zero fill rule: shapes with the same winding direction merge, opposite ones cut holes.
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0 ${r} ${r} 0 1 1 ${-2 * r} 0z`;
const hole = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0 ${-2 * r} 0z`;

const textLines =
  'M152 152a24 24 0 0 0 0 48l208 0a24 24 0 0 0 0-48zM152 264a24 24 0 0 0 0 48l112 0a24 24 0 0 0 0-48z';

export const faCommentAltLines = defineIcon(
  'comment-alt-lines',
  512,
  faMessage.icon[4] + textLines,
);

export const faSolarSystem = defineIcon(
  'solar-system',
  512,
  'M169 24A248 248 0 1 1 24 169A24 24 0 0 1 69 186A200 200 0 1 0 186 69A24 24 0 0 1 169 24z' +
    'M266 408A152 152 0 1 1 408 266A24 24 0 0 1 360 263A104 104 0 1 0 263 360A24 24 0 0 1 266 408z' +
    disc(98, 98, 48) +
    disc(346, 346, 44) +
    disc(256, 256, 56),
);

const crown =
  'M104 28c0-12 13-18 22-11l42 32 43-41c7-7 19-7 26 0l43 41 42-32c9-7 22-1 22 11l0 76c0 9-7 16-16 16l-208 0c-9 0-16-7-16-16z';

export const faUserCrown = defineIcon(
  'user-crown',
  448,
  crown +
    'M112 152l224 0 0 16a112 112 0 0 1-224 0z' +
    'M176 320l96 0c97 0 176 79 176 162 0 17-13 30-30 30L30 512c-17 0-30-13-30-30 0-83 79-162 176-162z',
);

const defineRegularIcon = (...args: Parameters<typeof defineIcon>): IconDefinition => ({
  ...defineIcon(...args),
  prefix: 'far',
});

export const faCommentAltLinesRegular = defineRegularIcon(
  'comment-alt-lines',
  512,
  regularMessage.icon[4] + textLines,
);

export const faGlobeRegular = defineRegularIcon(
  'globe',
  512,
  hole(256, 256, 256) +
    'M49 232A208 208 0 0 1 161 71A138 256 0 0 0 119 232zM393 232A138 256 0 0 0 351 71A208 208 0 0 1 463 232z' +
    'M119 280A138 256 0 0 0 161 441A208 208 0 0 1 49 280zM463 280A208 208 0 0 1 351 441A138 256 0 0 0 393 280z' +
    'M169 232A88 208 0 0 1 343 232zM343 280A88 208 0 0 1 169 280z',
);

export const faUserCrownRegular = defineRegularIcon(
  'user-crown',
  448,
  crown +
    'M112 152l48 0 0 16a64 64 0 0 0 128 0l0-16 48 0 0 16a112 112 0 0 1-224 0z' +
    'M0 488c0-101 75-168 176-168l96 0c101 0 176 67 176 168a24 24 0 0 1-48 0c0-73-54-120-128-120l-96 0c-74 0-128 47-128 120a24 24 0 0 1-48 0z',
);
