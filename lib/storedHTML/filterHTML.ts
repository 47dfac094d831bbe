import createFilter from 'dompurify';
import { isSafeAddress } from 'lib/address';
import { filterStyle } from './filterStyle';
import { isPictureAddress } from './isPictureAddress';
import { framedPlayer } from './videos';

const words = (text: string) => text.split(' ');

/** Elements that rich text needs. Any other one is replaced by its content. */
const KEPT = [
  ...words('p div span br hr h1 h2 h3 h4 h5 h6 blockquote strong b em i u s strike sub sup small'),
  ...words('font code pre ul ol li table caption colgroup col thead tbody tfoot tr th td a img'),
  'iframe',
];

/** Elements that go with everything inside them. */
const DROPPED = [
  ...words('script noscript template style object embed applet frame frameset base link meta'),
  ...words('form input button select textarea svg math iframe'),
];

const KEPT_EVERYWHERE = words(
  'class style title alt width height align valign border cellpadding cellspacing colspan rowspan dir',
);
const KEPT_ON: Record<string, string[]> = {
  a: [...KEPT_EVERYWHERE, 'href', 'target', 'rel'],
  img: [...KEPT_EVERYWHERE, 'src'],
  iframe: words('src width height frameborder allowfullscreen'),
};

const KEPT_SOMEWHERE = [...new Set([...KEPT_EVERYWHERE, ...Object.values(KEPT_ON).flat()])];

// An instance of its own: what is hooked into the shared one holds for everybody who imports it.
const filter = createFilter(window);

filter.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName !== 'iframe') return;
  const frame = node as HTMLIFrameElement;
  const player = framedPlayer(frame.getAttribute('src') ?? '');
  if (player) frame.setAttribute('src', player);
  else frame.remove();
});

filter.addHook('uponSanitizeAttribute', (element, attribute) => {
  const { attrName: name, attrValue: value } = attribute;
  const kept = KEPT_ON[element.nodeName.toLowerCase()] ?? KEPT_EVERYWHERE;
  if (!kept.includes(name)) attribute.keepAttr = false;
  else if (name === 'href') attribute.keepAttr = isSafeAddress(value);
  else if (name === 'src') attribute.keepAttr = isPictureAddress(value);
  else if (name === 'style') {
    attribute.attrValue = filterStyle(value);
    attribute.keepAttr = Boolean(attribute.attrValue);
  }
});

/**
 * Reduces HTML that members wrote to what rich text needs: nothing in it runs, sends or reaches out of
 * its box. What the editor writes comes back byte for byte.
 */
export function filterHTML(html: string): string {
  return filter.sanitize(html, {
    ALLOWED_TAGS: KEPT,
    FORBID_CONTENTS: DROPPED,
    ALLOWED_ATTR: KEPT_SOMEWHERE,
    ALLOW_ARIA_ATTR: false,
    ALLOW_DATA_ATTR: false,
    // Which addresses may stay depends on the element, so the hook above decides.
    ALLOWED_URI_REGEXP: /^/,
  });
}
