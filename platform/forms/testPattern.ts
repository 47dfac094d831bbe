import { createContext, Script } from 'node:vm';

const TIME_LIMIT_MS = 100;

const context = createContext({});
const test = new Script('new RegExp(source, flags).test(text)');

/**
 * Tests a text against a pattern that an administrator wrote. Undefined if the pattern is invalid, or
 * if it takes so long that the platform would stand still for everybody.
 */
export function testPattern(source: string, flags: string, text: string): boolean | undefined {
  Object.assign(context, { source, flags, text });
  try {
    return test.runInContext(context, { timeout: TIME_LIMIT_MS });
  } catch {
    return undefined;
  }
}
