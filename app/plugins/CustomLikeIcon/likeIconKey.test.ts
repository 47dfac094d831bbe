import { expect, test } from 'vitest';
import { likeIconKey } from './likeIconKey';

const all = (faIcon?: string) => ({ visibility: 'all', faIcon }) as const;
const room = (roomId: string, faIcon: string) => ({ visibility: 'room', roomId, faIcon }) as const;

test.each<[string, Parameters<typeof likeIconKey>[0], string]>([
  ['the room beats an earlier "all"', [all('faStar'), room('12', 'faLeaf')], 'faLeaf'],
  ['the room beats a later "all"', [room('12', 'faLeaf'), all('faStar')], 'faLeaf'],
  ['the first for the room', [room('12', 'faLeaf'), room('12', 'faStar')], 'faLeaf'],
  ['the last for all rooms', [all('faLeaf'), all('faStar'), room('7', 'faFire')], 'faStar'],
  ['leading digits count', [room(' 12abc', 'faLeaf')], 'faLeaf'],
  ['other rooms', [room('120', 'faLeaf'), room('x12', 'faLeaf')], 'faHeart'],
  ['no visibility or options', [{ visibility: '', faIcon: 'faLeaf' }, null], 'faHeart'],
  ['no icon', [all('faLeaf'), all()], 'faHeart'],
])('%s', (_, plugins, expected) => {
  expect(likeIconKey(plugins, 12)).toBe(expected);
});
