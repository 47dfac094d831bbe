const FLAGS = /[^imsu]/g;

/**
 * Tests a text against a field's pattern, with or without delimiters and flags: "/^\d+$/i" or
 * "^\d+$". An invalid pattern matches everything, since authors couldn't do anything about it.
 */
export function matchesPattern(pattern: string, text: string): boolean {
  const [, , source = pattern, flags = ''] = /^([^\w\s\\])(.*)\1([a-z]*)$/s.exec(pattern) ?? [];
  try {
    return new RegExp(source, flags.replace(FLAGS, '')).test(text);
  } catch {
    return true;
  }
}
