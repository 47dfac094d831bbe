/**
 * Draws an avatar as an SVG string from a few fixed shapes. A look selects the hairstyle, skin
 * tone, hair colour and beard, while the variant selects background and clothes, so people with
 * similar looks can still differ. The result depends on nothing but these two arguments. All paths
 * share one square of 100 by 100 units, so a new hairstyle has to fit the head drawn at its
 * centre.
 */
type Hair = 'bald' | 'bob' | 'bun' | 'cropped' | 'curly' | 'long' | 'scarf' | 'side';

/** Hairstyle, skin tone from light (0) to dark (5), and hair (or scarf) colour. */
export type Look = [cut: Hair, skin: number, colour: string, beard?: 'beard'];

/**
 * Look's skin number is an index into this list, so the order from light to dark matters.
 */
const SKINS = ['#F6D5C0', '#EBBE9B', '#D9A077', '#B97A50', '#8C5635', '#5F3A26'];
const GROUNDS = ['#CFE6E3', '#F3DCCB', '#DDE0F2', '#E6E9CE', '#F0D7DF', '#D5E3EE'];
/**
 * Seven clothes against six grounds: the pairs repeat after 42 variants. Variant 8 takes the third
 * ground and the second clothes colour.
 */
const CLOTHES = ['#0B6E75', '#B5532A', '#4B5A8C', '#6A7B3A', '#8A4766', '#37474F', '#C28A2B'];

/** Hair behind the head, then hair on top of it. */
const CUTS: Record<Hair, [behind: string, front: string]> = {
  bald: ['', ''],
  bob: [
    '<path d="M26 42c-3-34 51-34 48 0 0 12 0 16-3 19H29c-3-3-3-7-3-19Z"/>',
    '<path d="M32 40c2-18 34-20 36 0-10-2-18-5-22-10-3 5-8 9-14 10Z"/>',
  ],
  bun: [
    '<circle cx="50" cy="13" r="9"/>',
    '<path d="M30 44c-3-32 43-32 40 0-2-10-8-16-20-16s-18 6-20 16Z"/>',
  ],
  cropped: ['', '<path d="M31 40c-4-27 42-27 38 0-1-6-4-10-7-12-8 2-17 2-24 0-3 2-6 6-7 12Z"/>'],
  curly: [
    '<g><circle cx="31" cy="35" r="10"/><circle cx="38" cy="23" r="11"/><circle cx="51" cy="19" r="11"/><circle cx="63" cy="24" r="11"/><circle cx="69" cy="36" r="10"/></g>',
    '<path d="M33 36c4-11 30-11 34 0-10-4-24-4-34 0Z"/>',
  ],
  long: [
    '<path d="M27 42c-3-34 49-34 46 0 0 18 3 30 6 38H21c3-8 6-20 6-38Z"/>',
    '<path d="M32 42c0-18 36-20 36 0-4-8-10-13-16-14-6 2-15 6-20 14Z"/>',
  ],
  scarf: [
    '<path d="M25 44c-2-36 52-36 50 0 0 16 4 24 9 34H16c5-10 9-18 9-34Z"/>',
    '<path d="M31 46c-2-28 40-28 38 0 0-9-7-15-19-15s-19 6-19 15Z"/>',
  ],
  side: ['', '<path d="M30 42c-4-30 44-32 40-2-1-5-3-8-6-10-10 3-22 1-27-4 1 7-5 9-7 16Z"/>'],
};

const BEARD = '<path d="M32 47c1 10 4 22 18 22s17-12 18-22c-3 6-8 8-18 8s-15-2-18-8Z"/>';

/** Generates an avatar; `variant` changes the background and clothes. */
export function portrait([cut, skin, colour, beard]: Look, variant: number): string {
  const [behind, front] = CUTS[cut];
  // The fallback satisfies the type for a number outside 0 to 5. The looks in people.ts stay
  // within it.
  const face = SKINS[skin] ?? '';
  // Later shapes cover earlier ones, so the order matters: hair behind, clothes, neck, head, then
  // beard and front hair, and the eyes and mouth on top. With a beard the mouth takes the skin
  // colour, since a dark line would be lost against dark hair.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="512" height="512">
<path fill="${GROUNDS[variant % GROUNDS.length]}" d="M0 0h100v100H0z"/>
<g fill="${colour}">${behind}</g>
<path fill="${CLOTHES[variant % CLOTHES.length]}" d="M12 100c2-19 18-26 38-26s36 7 38 26Z"/>
<path fill="${face}" d="M42 60h16v15c0 8-16 8-16 0Z"/>
<path fill="#0002" d="M42 66c5 3 11 3 16 0v4c-5 3-11 3-16 0Z"/>
<ellipse fill="${face}" cx="50" cy="46" rx="19" ry="23"/>
<g fill="${colour}">${beard ? BEARD : ''}${front}</g>
<g fill="#2B2321"><circle cx="43" cy="46" r="2"/><circle cx="57" cy="46" r="2"/></g>
<path fill="none" stroke="${beard ? face : '#2B2321'}" stroke-width="1.8" stroke-linecap="round" d="M45 57c3 3 7 3 10 0"/>
</svg>`;
}
