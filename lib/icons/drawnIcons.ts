import { faMessage as regularMessage } from '@fortawesome/free-regular-svg-icons';
import { faMessage } from '@fortawesome/free-solid-svg-icons';
import type { IconDefinition } from './iconStyle';

/** Icons in use that the free set lacks, drawn on its grid. */
const draw = (
  iconName: IconDefinition['iconName'],
  width: number,
  path: string,
): IconDefinition => ({
  prefix: 'fas',
  iconName,
  icon: [width, 512, [], '', path],
});

// Overlapping shapes add up when they turn the same way round, and cut each other when they don't.
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0 ${r} ${r} 0 1 1 ${-2 * r} 0z`;
const hole = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0 ${-2 * r} 0z`;

const textLines =
  'M152 152a24 24 0 0 0 0 48l208 0a24 24 0 0 0 0-48zM152 264a24 24 0 0 0 0 48l112 0a24 24 0 0 0 0-48z';

export const faCommentAltLines = draw('comment-alt-lines', 512, faMessage.icon[4] + textLines);

export const faSolarSystem = draw(
  'solar-system',
  512,
  disc(256, 256, 232) +
    hole(256, 256, 184) +
    disc(256, 256, 136) +
    hole(256, 256, 88) +
    disc(256, 256, 48) +
    disc(109, 109, 56) +
    disc(341, 341, 48),
);

export const faUserCrown = draw(
  'user-crown',
  448,
  'M104 28c0-12 13-18 22-11l42 32 43-41c7-7 19-7 26 0l43 41 42-32c9-7 22-1 22 11l0 76c0 9-7 16-16 16l-208 0c-9 0-16-7-16-16z' +
    'M112 152l224 0 0 16a112 112 0 0 1-224 0z' +
    'M176 320l96 0c97 0 176 79 176 162 0 17-13 30-30 30L30 512c-17 0-30-13-30-30 0-83 79-162 176-162z',
);

export const faCommentAltLinesRegular: IconDefinition = {
  ...draw('comment-alt-lines', 512, regularMessage.icon[4] + textLines),
  prefix: 'far',
};
