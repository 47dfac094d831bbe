import { readdirSync, readFileSync } from 'node:fs';
import { violationsIn } from './violations.ts';

const violations = ['app', 'lib', 'platform']
  .flatMap((top) =>
    readdirSync(top, { recursive: true, encoding: 'utf8' }).map(
      (file) => `${top}/${file.replaceAll('\\', '/')}`,
    ),
  )
  .filter((file) => /\.[cm]?[jt]sx?$/.test(file))
  .flatMap((file) => violationsIn(file, readFileSync(file, 'utf8')));

if (violations.length > 0) {
  console.error(violations.join('\n'));
  console.error('\nSee the layers in ARCHITECTURE.md and scripts/imports/layers.ts.');
  process.exitCode = 1;
}
