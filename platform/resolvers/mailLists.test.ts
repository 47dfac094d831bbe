/*
 * Checks that suppression stops notification mails until it is lifted, and which texts the
 * blacklist accepts.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('a suppressed address gets no notifications until it is reactivated', async () => {
  const { store, colleague, request, actor } = inProcess();
  const { id: userId, emails } = actor('jun').member;
  const emailId = emails[0]?.id ?? 0;
  const mention = { user_id: userId, alias: 'jun' };
  // Mentions jun in a new post and counts the mails to his address that this added, so earlier
  // mails don't matter.
  const notify = () => {
    const before = store.mails.length;
    colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two', mentions: [mention] });
    return store.mails.slice(before).filter(({ to }) => to === emails[0]?.address).length;
  };
  // Shows that the mention does send a mail, without which the zero below would prove nothing.
  expect(notify()).toBe(1);
  store.suppressedEmails.add(emailId);
  expect(notify()).toBe(0);

  const reactivate = `mutation ($input: RemoveSuppressionInput!) {
    deleteSuppressionEmailList(input: $input) { userId }
  }`;
  const left = await request('ada', reactivate, { input: { emailId } });
  // The mutation returns the remaining suppressions, which must no longer include jun.
  expect(left).not.toContainEqual({ userId });
  expect(notify()).toBe(1);
});

// The "@" decides: without it a bare domain is neither an address nor the end of one.
test.each([
  ['ads@shop.example', 'email'],
  ['@shop.example', 'domain'],
  ['shop.example', 'refused'],
])('a blocked "%s" is %s', async (text, outcome) => {
  const { request } = inProcess();
  const add = 'mutation ($text: String!) { addToBlacklist(text: $text) { type } }';
  const added = request('ada', add, { text });
  if (outcome === 'refused') await expect(added).rejects.toThrow('Neither');
  else expect(await added).toEqual({ type: outcome });
});
