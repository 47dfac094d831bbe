import { readdirSync, readFileSync } from 'node:fs';
import { runnerImport } from 'vite';

// Vite loads the TypeScript, because starting with tsx would triple the check's time.
const { violationsIn } = (await runnerImport('./scripts/imports/violations.ts')).module;

const violations = ['app', 'lib', 'platform']
  .flatMap((top) =>
    readdirSync(top, { recursive: true }).map((file) => `${top}/${file.replaceAll('\\', '/')}`),
  )
  .filter((file) => /\.[cm]?[jt]sx?$/.test(file))
  .flatMap((file) => violationsIn(file, readFileSync(file, 'utf8')));

if (violations.length > 0) {
  console.error(violations.join('\n'));
  console.error('\nSee the layers in ARCHITECTURE.md and scripts/imports/layers.ts.');
  process.exitCode = 1;
}
