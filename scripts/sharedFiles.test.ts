import { expect, it } from 'vitest';
import { type ModuleNode, sharedFiles } from './sharedFiles';

const KILOBYTE = 5000;
const module = (kilobytes: number, imports = '', lazyImports = ''): ModuleNode => ({
  size: kilobytes * KILOBYTE,
  imports: imports.split(' ').filter(Boolean),
  lazyImports: lazyImports.split(' ').filter(Boolean),
});

/** Each file's modules, for an app whose start lazy-loads `room`, `chat` and the table of dialogs. */
function pack(modules: Record<string, ModuleNode>) {
  const start = module(1, '', 'room chat dialogs');
  const graph = new Map(Object.entries({ start, dialogs: module(1, '', 'dialog'), ...modules }));
  return sharedFiles(graph, {
    loaded: new Set(['start', 'dialogs']),
    daily: new Set(['room']),
    onDemand: new Set(['dialogs']),
  })
    .map((file) => file.sort().join(' '))
    .sort();
}

it.each<[string, Record<string, ModuleNode>, string[]]>([
  [
    'small screens share a file with what they import',
    {
      room: module(1, 'avatar list'),
      chat: module(1, 'avatar'),
      avatar: module(1),
      list: module(1),
    },
    ['avatar chat list room'],
  ],
  [
    'a screen loads no large library of another one',
    {
      room: module(1, 'avatar'),
      chat: module(1, 'avatar video'),
      avatar: module(1),
      video: module(90),
    },
    ['avatar room', 'chat video'],
  ],
  [
    'a dialog stays out, and so does what it alone imports',
    { room: module(1), chat: module(1), dialog: module(1, 'form'), form: module(1) },
    ['chat', 'room'],
  ],
])('%s', (_, modules, expected) => {
  expect(pack(modules)).toEqual(expected);
});
