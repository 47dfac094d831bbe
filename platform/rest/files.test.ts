/*
 * Tests over HTTP how files are served, zipped, reported on, uploaded and counted as visits. Most
 * tests share one platform and sign in through keysOf, whose keys then travel as headers, cookies
 * or query parameters, depending on what the route reads. Tests that must alter the store before
 * the first request, or look into it afterwards, start a platform of their own with ownPlatform.
 * What a test changes on the shared platform remains there for the tests after it.
 */
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import { seedDemo } from '../demo';
import { found } from '../guards';
import { isMaterialDone } from '../posts/material';
import { createPlatform, type Platform } from '../server';
import type { Store } from '../store';

let platform: Platform;
beforeAll(async () => {
  platform = await createPlatform({ control: true });
});
afterAll(() => platform.close());

async function bytesOf(path: string, headers: Record<string, string> = {}) {
  const response = await fetch(platform.url + path, { headers });
  return { response, bytes: Buffer.from(await response.arrayBuffer()) };
}

test('serves images at the requested size and videos in byte ranges', async () => {
  const { bytes } = await bytesOf('/files/pictures/tea-rows-panorama-3_64c48.png');
  // A PNG starts with an 8-byte signature, then the length and the type of its first chunk with 4
  // bytes each. The width is therefore at byte 16 and the height at byte 20. The suffix _64c48 in
  // the path asks for 64 by 48.
  expect([bytes.readUInt32BE(16), bytes.readUInt32BE(20)]).toEqual([64, 48]);

  const video = '/files/films/blowing.mp4';
  const whole = (await bytesOf(video)).bytes;
  // A range without an end runs to the last byte, so the part must equal the whole file minus its
  // first 100 bytes.
  const part = await bytesOf(video, { Range: 'bytes=100-' });
  expect(part.response.status).toBe(206);
  expect(part.bytes.equals(whole.subarray(100))).toBe(true);
  // The last byte has the index length - 1, so a range starting at length is the first one that
  // can't be satisfied.
  expect((await bytesOf(video, { Range: `bytes=${whole.length}-` })).response.status).toBe(416);
});

async function keysOf(username: string) {
  // The demo's members have their username as their password.
  const body = JSON.stringify({ username, password: username });
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(`${platform.url}/login.json`, { method: 'POST', headers, body });
  const { session_key, shared_key } = (await response.json()).auth_info;
  return { session_key, shared_key };
}

type Keys = Awaited<ReturnType<typeof keysOf>>;

async function request(keys: Keys, query: string) {
  const response = await fetch(`${platform.url}/graphql`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-ostel-session-key': keys.session_key,
      'x-ostel-shared-key': keys.shared_key,
    },
    body: JSON.stringify({ query }),
  });
  return (await response.json()).data;
}

async function findPost(keys: Keys, search: string) {
  // The search text goes into the query unescaped, so it must not contain quotes or backslashes.
  // The first hit is returned, or undefined if there is none.
  const query = `{ getPostList(input: { type: "home", filters: { searchValue: "${search}" } }) {
    postList { id content { form attachments { id } } } } }`;
  return (await request(keys, query)).getPostList.postList[0];
}

test('the ZIP contains all files of a post and requires access to the post', async () => {
  const keys = await keysOf('ada');
  const post = await findPost(keys, 'honey so far');
  // keysOf names its keys just as the URL needs them, so they can be passed on as the query.
  const archive = (query: Record<string, string>) =>
    bytesOf(`/zip/${post.id}/atoms.json?${new URLSearchParams(query)}`);

  const { bytes } = await archive(keys);
  // These four bytes open the record that ends a ZIP. It is searched for from the back, as the
  // same bytes could occur in a file's data. The total number of entries is 10 bytes into the
  // record.
  const ending = bytes.lastIndexOf('PK\x05\x06', undefined, 'latin1');
  expect(bytes.readUInt16LE(ending + 10)).toBe(post.content.attachments.length);
  // Finding a row of the CSV as plain text works only while the archive stores its entries
  // uncompressed.
  expect(bytes.includes('"Dmitri","9"')).toBe(true);
  expect((await archive({})).response.status).toBe(401);
  // A valid session without access to the post gets 404, whereas no session gets 401.
  expect((await archive(await keysOf('ana'))).response.status).toBe(404);
});

test('the report lists who watched a video and requires access to the video', async () => {
  const jun = await keysOf('jun');
  const { content } = await findPost(jun, 'teapot being born');
  // The form arrives as a JSON string inside the GraphQL reply, and the value of its video field
  // is the attachment's id.
  const [{ id }] = JSON.parse(content.form).video.value;
  await request(
    jun,
    `mutation { trackUserVideoViewTime(input: { atomId: ${id}, secondsWatched: 2 }) }`,
  );
  // Without keys, the cookies hold the text "undefined", which belongs to no session, so the
  // expected answer is 401.
  const report = (keys?: Keys) =>
    bytesOf(`/csv_of_analytics/0/videos/${id}`, {
      Cookie: `session_key=${keys?.session_key}; shared_key=${keys?.shared_key}`,
    });

  expect(String((await report(jun)).bytes)).toContain('"Jun Hoshino"');
  expect((await report()).response.status).toBe(401);
  expect((await report(await keysOf('ana'))).response.status).toBe(404);
});

async function upload(
  username: string,
  name: string,
  type = 'text/plain',
  content: BlobPart = 'notes',
) {
  const { session_key, shared_key } = await keysOf(username);
  const body = new FormData();
  // The type and the name are only what the client claims, which lets the tests below send content
  // that doesn't fit them.
  body.set('atom', new Blob([content], { type }), name);
  const headers = { 'x-ostel-session-key': session_key, 'x-ostel-shared-key': shared_key };
  const response = await fetch(`${platform.url}/atoms.json`, { method: 'POST', headers, body });
  return (await response.json()) as { url: string; file_name: string; error?: string };
}

test('uploads get URLs that cannot be guessed', async () => {
  const { url } = await upload('jun', 'Notes.TXT');
  // The name is replaced by 36 characters of hex digits and hyphens, the form of a UUID. Only the
  // extension survives, in lower case.
  expect(url).toMatch(/\/[\da-f-]{36}\.txt$/);
  expect(await (await fetch(url)).text()).toBe('notes');
});

// The same SVG is served differently depending on who uploaded it. As application/octet-stream, a
// browser downloads it instead of rendering it as a page, where an SVG could run scripts.
test.each([
  ['jun', 'application/octet-stream'],
  ['ada', 'image/svg+xml'],
])('an SVG that %s has uploaded is sent as %s', async (username, sent) => {
  const { url } = await upload(username, 'me.svg', 'image/svg+xml');
  expect((await fetch(url)).headers.get('content-type')).toBe(sent);
});

const START = {
  webp: '52494646 00000000 57454250',
  avif: '0000000c 66747970 61766966',
  heic: '0000000c 66747970 68656963',
};
/**
 * For rows of plain text that must be accepted although they begin like a picture: "BMW" starts
 * with BMP's "BM", and the other note with GIF's "GIF89a".
 */
const hexOf = (text: string) => Buffer.from(text).toString('hex');
/**
 * Height and width are four hex digits each, height first. '59d8' is 23000, so the refused JPEG
 * claims 23000 × 23000 = 529 million pixels, far above the 200 million in its refusal.
 */
const jpeg = (height: string, width: string) =>
  `ffd8 ffe0 0004 0000 ff ffc2 0011 08 ${height} ${width} 03 00000000000000000000`;

/** Only the start of each file, which is all that a browser needs to reserve the memory. */
test.each([
  ['PNG', '89504e47 0d0a1a0a 0000000d 49484452 000059d8 000059d8 08000000', /64 million/],
  [
    'GIF larger than it says',
    '474946383961 0100 0100 000000 2c 00000000 d859 d859 00 020000',
    /64/,
  ],
  ['JPEG', jpeg('59d8', '59d8'), /200 million/],
  ['HEIC', `${START.heic} 0000001c 6d657461 00000014 69737065 00000000 000059d8 000059d8`, /64/],
  ['lossy WebP', `${START.webp} 56503820 00000000 000000 9d012a ff3f ff3f`, /64 million/],
  ['lossless WebP', `${START.webp} 5650384c 00000000 2f ffffff0f 00`, /64 million/],
  ['extended WebP', `${START.webp} 56503858 0a000000 00000000 d75900 d75900`, /64 million/],
  ['AVIF', `${START.avif} 0000001c 6d657461 00000014 69737065 00000000 000059d8 000059d8`, /64/],
  ['BMP', '424d 000000000000000000000000 28000000 d8590000 28a6ffff 0100', /64 million/],
  [
    'animation',
    `474946383961 b80c b80c 000000 ${'2c 00000000 0100 0100 00 02 00 '.repeat(2)}`,
    /9 million/,
  ],
  ['but not the photo of a good phone', jpeg('3000', '4000'), /^$/],
  ['nor a table of cars', hexOf('BMW;X5;diesel;2021;Aroha Ngata\n'), /^$/],
  ['nor notes on formats', hexOf('GIF89a is older than PNG, and animated.'), /^$/],
])(
  'refuses a picture that would fill the memory of those who see it: %s',
  async (_, hex, reason) => {
    // The spaces are there for reading only. They must go, because Buffer.from stops at the first
    // character that isn't hex.
    const bytes = Buffer.from(hex.replaceAll(' ', ''), 'hex');
    // All rows are sent as text/plain, so a refusal must come from the bytes. An accepted upload
    // has no error, and the empty string in its place matches only /^$/.
    expect((await upload('jun', 'me', 'text/plain', bytes)).error ?? '').toMatch(reason);
  },
);

test('a file is listed and saved under a name that reads in one direction', async () => {
  // U+202E makes the text after it display from right to left, so this program would be listed as
  // "Invoice exe.pdf".
  const name = 'Invoice \u202Efdp.exe';
  const { url, file_name } = await upload('jun', name);
  expect(file_name).toBe('Invoice fdp.exe');
  const saved = await fetch(`${url}?download=${encodeURIComponent(name)}`);
  expect(saved.headers.get('content-disposition')).toMatch(/''Invoice%20fdp\.exe$/);
});

async function ownPlatform(change: (store: Store) => void) {
  // The change runs after seedDemo, so it finds the demo's records, and before the test can send a
  // request.
  const own = await createPlatform({
    seed(store) {
      seedDemo(store);
      change(store);
    },
  });
  onTestFinished(own.close);
  return own;
}

test('downloads, ZIPs and clicks on links count as visits of a signed-in member, who has then seen the file', async () => {
  let seeded: Store | undefined;
  const own = await ownPlatform((store) => {
    seeded = store;
    // Visits that came with the seed would otherwise show up in the first result below.
    store.visits.length = 0;
  });
  const store = found(seeded, 'Store');
  const post = found(
    store.posts.find(({ title }) => /honey so far/i.test(title)),
    'Post',
  );
  const file = found(
    store.attachments.pick(post.attachmentIds).find(({ name }) => name.endsWith('.csv')),
    'File',
  );
  // With all attachments required, the material counts as done only when the last of them has been
  // seen.
  for (const one of store.attachments.pick(post.attachmentIds)) one.required = true;
  const reader = found(store.members.get(post.authorId), 'Member');
  const { sessionKey, sharedKey } = store.sessions.start(reader.id);
  const keys = [`session_key=${sessionKey}`, `shared_key=${sharedKey}`];
  // Reads the reply to its end before looking at the visits. Emptying the list with splice means
  // that each call returns just the visits of its own request.
  const visitsBy = async (url: string, init?: RequestInit) => {
    await (await fetch(url, init)).arrayBuffer();
    return store.visits.splice(0).map(({ kind, targetId }) => `${kind} ${targetId}`);
  };

  const withCookies = { headers: { Cookie: keys.join('; ') } };
  expect(await visitsBy(`${file.url}?download=a.csv`, withCookies)).toEqual([`file ${file.id}`]);
  // Without a session there is no member to count the visit for.
  expect(await visitsBy(`${file.url}?download=a.csv`)).toEqual([]);
  // Opening a file without the download parameter is recorded only for PDFs, and this is a CSV.
  expect(await visitsBy(file.url, withCookies)).toEqual([]);
  expect(store.filesSeen.has(file.id, reader.id)).toBe(true);
  // One download is not enough, as the post's other files are still unseen.
  expect(isMaterialDone(store, post, reader)).toBe(false);
  // The ZIP counts as a visit to each file in it, including the one downloaded before.
  expect(await visitsBy(`${own.url}/zip/${post.id}/atoms.json?${keys.join('&')}`)).toEqual(
    post.attachmentIds.map((id) => `file ${id}`),
  );
  expect(isMaterialDone(store, post, reader)).toBe(true);
  const headers = { 'x-ostel-session-key': sessionKey, 'x-ostel-shared-key': sharedKey };
  const track = `${own.url}/pluginlink/1/track.json`;
  expect(await visitsBy(track, { method: 'PUT', headers })).toEqual(['plugin 1']);
});

test('the ZIP of a comment is refused while the comment is a draft', async () => {
  // Filled in while seeding, because the session and the comment's id are known only there.
  let path = '';
  const own = await ownPlatform((store) => {
    const comment = found(store.comments.all()[0], 'Comment');
    // The attachment gives the comment something to zip, and the session is that of the post's
    // author, which leaves the draft as the reason for the refusal.
    Object.assign(comment, { draft: true, attachmentIds: [1] });
    const { authorId } = found(store.posts.get(comment.postId), 'Post');
    const { sessionKey, sharedKey } = store.sessions.start(authorId);
    path = `/zip/${comment.postId}/atoms.json?session_key=${sessionKey}&shared_key=${sharedKey}`;
    path += `&comment_id=${comment.id}`;
  });
  expect(await (await fetch(own.url + path)).json()).toEqual({ error: 'No such comment' });
});

test('a refusal is worded in the member’s language', async () => {
  const keys = await keysOf('jun');
  // The language stays set on the shared platform. Tests that expect jun's refusals in English
  // have to run before this one.
  await request(keys, 'mutation { setLanguage(code: "de-DE") }');
  const headers = {
    'x-ostel-session-key': keys.session_key,
    'x-ostel-shared-key': keys.shared_key,
  };
  const response = await fetch(`${platform.url}/datasets/1`, { method: 'POST', headers });
  expect(await response.json()).toEqual({ error: 'Das dürfen nur Administratoren' });
});

const fieldsOf = (store: Store) => store.forms.all().flatMap(({ fields }) => fields);

// Each row gives a title, the expected status, the records to alter and the change to them. The
// first row changes nothing, and in the third the empty options replace the field's whole options.
test.each<[string, number, (store: Store) => object[], object]>([
  ['offered for embedding', 200, fieldsOf, {}],
  ['of a private room', 404, (store) => store.rooms.all(), { isPrivate: true }],
  ['not offered for embedding', 404, fieldsOf, { options: {} }],
  ['in a field for owners', 404, fieldsOf, { security: 'owners_only' }],
])('without a session, the page of a video %s is a %i', async (_, status, recordsOf, change) => {
  let id = 0;
  const own = await ownPlatform((store) => {
    id = Number(store.posts.find(({ form }) => 'video' in form)?.form.video?.value);
    // All rooms are opened first, so that a private room can be the cause only in the row that
    // closes them again afterwards.
    for (const room of store.rooms.all()) room.isPrivate = false;
    for (const record of recordsOf(store)) Object.assign(record, change);
  });
  const page = await fetch(`${own.url}/views?share_video=${id}`);
  expect(page.status).toBe(status);
  // Any site may embed it.
  expect(page.headers.get('content-security-policy')).toBeNull();
});
