import { createHash } from 'node:crypto';
import { far } from '@fortawesome/free-regular-svg-icons';
import { fas } from '@fortawesome/free-solid-svg-icons';
import type { Plugin } from 'vite';

const INDEX = 'virtual:icon-pieces';
const PIECE = 'virtual:icon-piece/';

/** "faCalendarDay" lies in the piece "Cal". */
const pieceOf = (key: string) => key.slice(2, 5);

const ofPiece = (set: object, piece: string) =>
  Object.fromEntries(Object.entries(set).filter(([key]) => pieceOf(key) === piece));

const version = createHash('sha256')
  .update(JSON.stringify([fas, far]))
  .digest('hex')
  .slice(0, 8);

/**
 * Cuts the icon set into pieces by the first letters of the names, each a module of its own: a page
 * then fetches a few kilobytes for the stored icons it draws, not the whole set.
 */
export const iconPieces: Plugin = {
  name: 'icon-pieces',
  resolveId: (id) => (id === INDEX || id.startsWith(PIECE) ? `\0${id}` : undefined),
  load(id) {
    if (id === `\0${INDEX}`) {
      const names = [...new Set(Object.keys(fas).map(pieceOf))];
      const entries = names.map(
        (name) => `${JSON.stringify(name)}: () => import('${PIECE}${name}')`,
      );
      return `export const pieces = {${entries.join(',')}}`;
    }
    if (!id.startsWith(`\0${PIECE}`)) return;
    const piece = id.slice(PIECE.length + 1);
    const solid = JSON.stringify(ofPiece(fas, piece));
    const regular = JSON.stringify(ofPiece(far, piece));
    return `export const solid = ${solid}; export const regular = ${regular};`;
  },
  /** One hash for all pieces: hundreds of them would make up half of the index. */
  outputOptions: (output) => ({
    ...output,
    chunkFileNames: ({ facadeModuleId }) =>
      facadeModuleId?.startsWith(`\0${PIECE}`)
        ? `assets/icons-${version}/[name].js`
        : 'assets/[name]-[hash].js',
  }),
};
