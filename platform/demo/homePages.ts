import type { Store } from '../store';
import { newPlugin } from '../store/plugins';
import { storeImage } from './images';

const GREETING = 'Good to see you, {{displayName}}';
const NOTE = '<p>The first ferry docks at 8:40. Kettles on by half past!</p>';

/** Two shops have a built home page; everybody else sees the standard one. */
export function seedHomePages(store: Store): void {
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
    htmlTemplate: `<body style="display:flow-root;margin:0;padding:10px;font-family:arial,sans-serif;text-align:center"><img src="${url}" alt="Boats in the harbour" style="width:580px;max-width:100%"><h1 style="font-size:26px">${GREETING}</h1>${NOTE}</body>`,
  };
}
