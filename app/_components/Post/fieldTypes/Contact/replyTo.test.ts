import { expect, test } from 'vitest';
import { replyTo } from './replyTo';

const post = { id: 7, content: { title: 'Budget' } };

test('prefills a private post for a member, and a regular post for a room', () => {
  const contact = { id: 3, name: 'Ada', image: 'ada.png', button_label: 'Ask' };
  const reply = { post, domainName: 'tarn.example' };
  expect(replyTo({ ...reply, contact: { ...contact, type: 'users' } })).toEqual({
    type: 'Private',
    preFilledPost: {
      privatePostRecipients: [{ id: 3, displayName: 'Ada', avatarSrc: 'ada.png' }],
      content: {
        title: 'RE: Budget',
        form: { body: { name: 'body', value: 'RE: tarn.example/posts/7\u00a0' } },
      },
    },
  });
  for (const type of ['room', 'loop'] as const) {
    expect(replyTo({ ...reply, contact: { ...contact, type } })).toEqual({
      type: 'Regular',
      preFilledPost: {
        room: { id: 3, name: 'Ada', iconUrl: 'ada.png' },
        content: { title: 'RE: Budget' },
      },
    });
  }
});
