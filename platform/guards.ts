import { GraphQLError } from 'graphql';
import type { Context } from './context';
import { isAdministrator } from './store/members';

/** A refusal or failure that the caller is told about. */
export function failure(message: string, code: string, more: Record<string, unknown> = {}) {
  return new GraphQLError(message, { extensions: { code, ...more } });
}

export const notFound = (what: string) => failure(`${what} not found`, 'NOT_FOUND');

/** The record, or an error that names what is missing. */
export function found<Row>(row: Row | undefined, what: string): Row {
  if (!row) throw notFound(what);
  return row;
}

export function requireAdministrator({ member }: Context): void {
  if (!isAdministrator(member)) throw failure('Administrators only', 'FORBIDDEN');
}

export function requireSuperAdministrator({ member }: Context): void {
  if (member.adminLevel !== 'super') throw failure('Super administrators only', 'FORBIDDEN');
}

/** The platform's own staff, known by the handle and not by any level. */
export function requireSupport({ member }: Context): void {
  if (member.alias.toLowerCase() !== 'appsupport') throw failure('Support staff only', 'FORBIDDEN');
}

/** The member in person, or an administrator. */
export function requireSelfOrAdministrator(context: Context, userId: number): void {
  if (context.member.id !== userId) requireAdministrator(context);
}
