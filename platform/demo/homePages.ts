/*
 * Adds home page plugins, each made of content blocks and limited to the groups with a given name.
 * The local add function wraps the blocks, so the calls below it differ only in group, content,
 * state and colour. Groups must be seeded first, or a page's access list stays empty. The harbour
 * page also needs a stored image, whose URL greeting builds into both an editable design and
 * finished HTML.
 */
import type { Store } from '../store';
import { newPlugin } from '../store/plugins';
import { storeImage } from './images';

/**
 * The placeholder is plain text here and goes unchanged into both the design and the HTML.
 */
const GREETING = 'Good to see you, {{displayName}}';
const NOTE = '<p>The first ferry docks at 8:40. Kettles on by half past!</p>';

/** Two shops have a built home page; everybody else sees the standard one. */
export function seedHomePages(store: Store): void {
  // Each block is copied with a new id, so the banner and featured objects can be shared between
  // pages. The block is spread last: its own props replace the empty default, and a banner without
  // props keeps {}.
  const add = (group: string, content: object[], active = true, color?: string) =>
    store.plugins.add(
      newPlugin({
        type: 'HomePage',
        label: `Home page: ${group}`,
        active,
        options: {
          isNewDesign: true,
          background: { color },
          content: content.map((block) => ({ id: crypto.randomUUID(), props: {}, ...block })),
        },
        acl: {
          security: 'custom',
          includeUserGroupIds: store.groups
            .filter(({ name }) => name === group)
            .map(({ id }) => ({ type: 'group', id })),
          excludeUserGroupIds: [],
        },
      }),
    );

  const banner = { type: 'banner' };
  const featured = { type: 'featuredPosts' };
  const text = (textContent: string) => ({ type: 'richTextContent', props: { textContent } });
  const links = ['l1', 'calendar'].map((id) => ({ t: 'link', id, locked: false }));
  add(
    'Harbour shop',
    [
      { type: 'builderContent', props: greeting(storeImage(store, ['boats at noon', 'panorama'])) },
      { type: 'sidebarLinks', props: { links, position: 'center' } },
      featured,
    ],
    true,
    '#F6FAFA',
  );
  add('Town shop', [
    banner,
    text('<p>Market day is Thursday: we open at <b>eight</b>.</p>'),
    featured,
  ]);
  add('Upper gardens', [banner, text('<p>The harvest rota will be here in spring.</p>')], false);
}

/**
 * Image, heading and note are described twice, as design values and as HTML. The greeting, note
 * and URL are shared, but the alt text, 26px font size, 10px padding and centring are written out
 * in both, so change them together.
 */
function greeting(url: string) {
  const centered = { containerPadding: '10px', textAlign: 'center' };
  const contents = [
    { type: 'image', values: { ...centered, src: { url }, altText: 'Boats in the harbour' } },
    {
      type: 'heading',
      values: { ...centered, headingType: 'h1', fontSize: '26px', text: GREETING },
    },
    { type: 'text', values: { ...centered, text: NOTE } },
  ];
  return {
    designTemplate: { schemaVersion: 9, body: { rows: [{ cells: [1], columns: [{ contents }] }] } },
    // Exactly what the client exports, or opening the page's settings would count as a change.
    htmlTemplate: [
      '<!doctype html><html><head><meta charset="utf-8">',
      '<meta name="viewport" content="width=device-width,initial-scale=1">',
      '<style>p{margin:0}img{max-width:100%}a{color:#0000ee;text-decoration:underline}',
      '.column{box-sizing:border-box}',
      '@media (max-width:480px){.column{display:block;width:100%!important}}</style></head>',
      '<body style="display:flow-root;margin:0;overflow-wrap:break-word;color:#000000;',
      'font-family:arial,helvetica,sans-serif">',
      '<div><div style="width:100%;max-width:600px;margin:0 auto;display:flex;flex-wrap:wrap">',
      '<div class="column" style="width:100%;vertical-align:top">',
      ...[
        `<img src="${url}" alt="Boats in the harbour" style="max-width:100%;border:0;vertical-align:middle">`,
        `<h1 style="margin:0;font-size:26px">${GREETING}</h1>`,
        `<div>${NOTE}</div>`,
      ].map((block) => `<div style="padding:10px;text-align:center">${block}</div>`),
      '</div></div></div></body></html>',
    ].join(''),
  };
}
