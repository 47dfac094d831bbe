/*
 * Maps an icon's border to a CSS corner radius; a missing border counts as round.
 */
import type { IconBorder } from './svgIcon';

export const iconCorners = ({ border }: { border?: IconBorder }) =>
  border === 'square' ? '0.375rem' : '50%';
