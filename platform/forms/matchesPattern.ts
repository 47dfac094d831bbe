import { testPattern } from './testPattern';

const FLAGS = /[^imsu]/g;

/**
 * Tests a text against a field's pattern, with or without delimiters and flags: "/^\d+$/i" or
 * "^\d+$". A pattern that is invalid or takes too long matches everything, since authors couldn't do
 * anything about it.
 */
export function matchesPattern(pattern: string, text: string): boolean {
  const [, , source = pattern, flags = ''] = /^([^\w\s\\])(.*)\1([a-z]*)$/s.exec(pattern) ?? [];
  return testPattern(source, flags.replace(FLAGS, ''), text) ?? true;
}
