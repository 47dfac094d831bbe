import { demoSignIns } from './demo/signIns';
import { createPlatform } from './server';

const DEFAULT_PORT = 8080;
const port = Number(process.env.PORT || DEFAULT_PORT);

try {
  const { url } = await createPlatform({ port });
  console.log(`\n  ${url}\n\n${demoSignIns()}\n`);
} catch (error) {
  console.error(`Cannot listen on port ${port}: ${(error as Error).message}`);
  process.exitCode = 1;
}
