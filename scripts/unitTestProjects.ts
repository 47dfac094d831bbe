import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const read = (file: string) => readFileSync(join(root, file), 'utf8');

const clientTests = ['app', 'lib']
  .flatMap((top) =>
    readdirSync(join(root, top), { recursive: true }).map((file) => `${top}/${file}`),
  )
  .filter((file) => /\.test\.tsx?$/.test(file));
/** They can't share loaded modules: others would get the replacements, or they the originals. */
const replacingModules = clientTests.filter((file) =>
  /\bvi\.(doMock|mock|resetModules)\(/.test(read(file)),
);

const inPage = { environment: 'jsdom', setupFiles: ['scripts/unitTestSetup.ts'] };

/** Loading modules takes longer than most tests run, so the test files of a worker share them. */
export const unitTestProjects = [
  { name: 'platform', include: ['{platform,scripts}/**/*.test.ts'], isolate: false },
  {
    name: 'client',
    include: ['{app,lib}/**/*.test.{ts,tsx}'],
    exclude: replacingModules,
    isolate: false,
    ...inPage,
  },
  { name: 'client, alone', include: replacingModules, ...inPage },
].map((test) => ({ extends: true as const, test }));
