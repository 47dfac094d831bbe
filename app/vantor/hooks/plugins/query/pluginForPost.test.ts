import { expect, test } from 'vitest';
import { appliesToPost, pluginForPost } from './pluginForPost';

const plugin = (id: string, typeSpecificProps?: object) => ({ id, typeSpecificProps });
const room12 = plugin('room 12', { type: 'roomId', roomId: '12' });
const form7 = plugin('form 7', { type: 'formId', formId: '7' });
const everywhere = plugin('everywhere');

test.each([
  [[room12, everywhere], { roomId: 12 }, 'room 12'],
  [[room12, everywhere], { roomId: 13 }, 'everywhere'],
  [[room12], { room: { id: 12 } }, 'room 12'],
  [[room12, form7], { roomId: 7, form: { id: 7 } }, 'form 7'],
  [[room12, form7], { roomId: 7, form: { id: 12 } }, undefined],
  [[plugin('unfinished', { type: 'roomId' }), plugin('unknown', { type: 'tag' })], {}, undefined],
])('among %j the post %j gets %s', (plugins, post, id) => {
  expect(pluginForPost(plugins, post)?.id).toBe(id);
});

test.each([
  [[room12], { room: { id: 12 } }, true],
  [[form7], { form: { id: 7 } }, true],
  [[room12], { room: { id: 13 } }, false],
  [[plugin('typo', { type: 'roomId', roomId: '12abc' }), everywhere], { room: { id: 12 } }, false],
  [[room12, everywhere], {}, true],
])('among %j, one applies to the post %j: %s', (plugins, post, applies) => {
  expect(appliesToPost(pluginForPost(plugins, post), post)).toBe(applies);
});
