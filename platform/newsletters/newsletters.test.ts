import { expect, test } from 'vitest';
import { DAY } from '../clock';
import { inProcess } from '../inProcess';
import { isChat } from '../store/rooms';
import { nextSending } from './nextSending';

const CREATE =
  'mutation ($input: CreateNewsletterInput!) { createNewsletter(input: $input) { id } }';
const TEST = 'mutation ($input: SendTestEmailInput!) { sendTestEmail(input: $input) }';
const settings = {
  time: '09:00 AM',
  timeZone: 'Europe/London',
  dayOfWeek: 'FR',
  frequency: 'weekly',
};
const at = (date: string) => Date.parse(date) / 1000;

test.each([
  ['weekly', {}, '2026-03-20T09:00Z', '2026-03-27T09:00Z'],
  ['weekly, over a clock change', {}, '2026-03-27T09:00Z', '2026-04-03T08:00Z'],
  [
    'daily, at midnight',
    { frequency: 'daily', time: '12:15 AM' },
    '2026-01-05',
    '2026-01-05T00:15Z',
  ],
  ['daily, at noon', { frequency: 'daily', time: '12:15 PM' }, '2026-01-05', '2026-01-05T12:15Z'],
  ['monthly', { frequency: 'monthly' }, '2026-01-05', '2026-02-06T09:00Z'],
])('%s', (_, changed, after, expected) => {
  expect(nextSending({ ...settings, ...changed }, at(after))).toBe(at(expected));
});

/** A newsletter of a public room and a private one that jun isn't in, each with a new post. */
async function withMixedNewsletter() {
  const platform = inProcess();
  const { store, request, colleague } = platform;
  const jun = platform.actor('jun').member;
  const [open, closed] = ['Lakeside news', 'R&D <winter blends>'].map((name) =>
    store.rooms.find((room) => room.name === name),
  );
  if (!open || !closed) throw new Error('The demo has lost a room');
  closed.memberIds.delete(jun.id);
  colleague('ada').publishPost({ room: open.name, title: 'Picnic <b>&amp; tea' });
  colleague('ada').publishPost({ room: closed.name, title: 'Secret blend' });
  const contents = [
    { type: 'image', values: { src: { url: '/pot.png' }, altText: 'The "blue" pot' } },
    { type: 'text', values: { text: '<p>[NEWSLETTER_POSTS]</p>' } },
  ];
  const input = {
    settings,
    htmlBodyDesignTemplate: { body: { rows: [{ columns: [{ contents }] }] } },
    subjectText: 'Digest',
    roomIds: [open.id, closed.id],
  };
  const { id: newsletterId } = await request('ada', CREATE, { input });
  const jobs = () =>
    request(
      'ada',
      `{ getNewsletterJobs(newsletterId: ${newsletterId}) { status emails htmlBody } }`,
    );
  const insider = store.members
    .pick([...closed.memberIds])
    .find(({ username }) => username !== 'ada');
  const addresses = {
    jun: jun.emails[0]?.address ?? '',
    insider: insider?.emails[0]?.address ?? '',
  };
  return { ...platform, newsletterId, input, jobs, addresses };
}

test('a due newsletter mails everybody only what they may read, and nothing twice', async () => {
  const { store, jobs, advanceClock, addresses } = await withMixedNewsletter();
  const mailsTo = (to: string) =>
    store.mails.filter((mail) => mail.to === to && mail.subject === 'Digest');
  expect(await jobs()).toMatchObject([{ status: 'scheduled', emails: [] }]);
  advanceClock(7 * DAY);
  expect(await jobs()).toMatchObject([{ status: 'scheduled' }, { status: 'running' }]);
  advanceClock(10);

  expect(mailsTo(addresses.jun)[0]?.html).toContain('Picnic &lt;b&gt;&amp; tea');
  expect(mailsTo(addresses.jun)[0]?.html).toContain('alt="The &quot;blue&quot; pot"');
  expect(mailsTo(addresses.jun)[0]?.html).not.toContain('Secret');
  expect(mailsTo(addresses.insider)[0]?.html).toContain('Secret blend');
  const sent = (await jobs()).filter(({ status }: { status: string }) => status === 'done');
  for (const { emails, htmlBody } of sent) {
    expect(emails.includes(addresses.jun) && htmlBody.includes('Secret')).toBe(false);
  }

  advanceClock(7 * DAY);
  advanceClock(10);
  expect(mailsTo(addresses.jun)).toHaveLength(1);
});

test("a test mail holds the posts that its address's owner may read", async () => {
  const { store, request, newsletterId, addresses } = await withMixedNewsletter();
  const send = async (toEmail: string) => {
    const wasSent = await request('ada', TEST, {
      input: { toEmail, newsletterId, subjectText: 'Test' },
    });
    return wasSent && /Picnic|Secret/g[Symbol.match](store.mails.at(-1)?.html ?? '');
  };
  expect(await send('')).toBe(false);
  expect(await send(addresses.insider)).toEqual(['Secret', 'Picnic']);
  expect(await send(addresses.jun)).toEqual(['Picnic']);
  expect(await send('stranger@example.org')).toBeNull();
});

test('without a newsletter, the owner of a real room mails a test to anybody, but not without end', async () => {
  const { store, request, actor } = inProcess();
  const send = (toEmail: string) =>
    request('jun', TEST, { input: { toEmail, htmlBody: '<p>Hi</p>', subjectText: 'Test' } });
  const jun = actor('jun').member;
  for (const room of store.rooms.all()) {
    if (isChat(room)) room.ownerIds.add(jun.id);
    else room.ownerIds.delete(jun.id);
  }
  await expect(send('stranger@example.org')).rejects.toThrow('Room owners only');
  const chat = store.rooms.find((room) => isChat(room) && room.memberIds.has(jun.id));
  const ofChat = { settings, subjectText: 'Test', roomIds: [chat?.id] };
  await expect(request('jun', CREATE, { input: ofChat })).rejects.toThrow('Only those who manage');

  store.rooms.find((room) => !isChat(room))?.ownerIds.add(jun.id);
  for (let count = 0; count < 50; count++) await send(`stranger${count}@example.org`);
  await expect(send('stranger@example.org')).rejects.toThrow('too many mails');
  await expect(request('jun', '{ getMyTeamXLS(email: "stranger@example.org") }')).rejects.toThrow(
    'too many mails',
  );
  expect(await send(jun.emails[0]?.address ?? '')).toBe(true);
});

test('a newsletter is for those who administer all of its rooms', async () => {
  const { store, request, newsletterId, input } = await withMixedNewsletter();
  const owned = store.rooms.get(input.roomIds[0] ?? 0);
  owned?.ownerIds.add(store.members.find(({ username }) => username === 'jun')?.id ?? 0);
  const { id } = await request('jun', CREATE, { input: { ...input, roomIds: [owned?.id] } });
  const ofRoom = `{ getRoomNewsletters(roomId: ${owned?.id}) { id } }`;
  const offered = await request('jun', ofRoom);
  expect(offered).toContainEqual({ id });
  expect(offered).not.toContainEqual({ id: newsletterId });
  for (const query of [
    `{ getNewsletterPosts(input: { newsletterId: ${newsletterId} }) { id } }`,
    `{ getNewsletterJobs(newsletterId: ${newsletterId}) { id } }`,
    `mutation { disableNewsletter(newsletterId: ${newsletterId}) { id } }`,
  ]) {
    await expect(request('jun', query)).rejects.toThrow(/unauthorized|all of its rooms/);
  }
  await expect(request('jun', CREATE, { input })).rejects.toThrow('unauthorized');
  for (const [changed, problem] of [
    [{ subjectText: ' ' }, 'subject'],
    [{ settings: { ...settings, time: '9:00' } }, 'schedule'],
    [{ settings: { ...settings, timeZone: 'Nowhere' } }, 'schedule'],
  ] as const) {
    await expect(request('ada', CREATE, { input: { ...input, ...changed } })).rejects.toThrow(
      problem,
    );
  }
});
