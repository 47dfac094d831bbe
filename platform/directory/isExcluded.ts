/*
 * Decides whether a sync passes over a directory user, which one matching rule is enough for. A
 * rule looks at the email if its type says so and at the username otherwise, ignoring case.
 * Without rules nobody is excluded.
 */
import { testPattern } from '../forms/testPattern';
import type { DirectoryUser } from '../store/directories';
import type { DirectorySync, ExclusionRule } from '../store/directorySync';

const MATCHES: Record<string, (text: string, rule: string) => boolean | undefined> = {
  'Exact Match': (text, rule) => text.toLowerCase() === rule.toLowerCase(),
  'Substring Match': (text, rule) => text.toLowerCase().includes(rule.toLowerCase()),
  'Regular Expression': (text, rule) => testPattern(rule, 'i', text),
};

/**
 * An unknown kind of match, or a pattern test without a result, counts as no match.
 */
const matches = ({ username, email }: DirectoryUser, { type, matchType, rule }: ExclusionRule) =>
  MATCHES[matchType]?.(type === 'email' ? email : username, rule) ?? false;

export const isExcluded = (user: DirectoryUser, { userExclusionOptions }: DirectorySync) =>
  userExclusionOptions.some((rule) => matches(user, rule));
