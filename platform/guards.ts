import { GraphQLError } from 'graphql';
import type { Context } from './context';
import type { Named, Refusal } from './phrases/refusals';
import type { Store } from './store';
import { isAdministrator, type Member, mayEditProfile } from './store/members';

/** An error to send to the caller. What members can run into is a `badInput` or `forbidden`. */
export function failure(message: string, code: string, more: Record<string, unknown> = {}) {
  return new GraphQLError(message, { extensions: { code, ...more } });
}

/** For what a member has entered. Clients show them the message, in their language. */
export const badInput = (message: Refusal) => failure(message, 'BAD_USER_INPUT');

/** For what a member has no right to, or not now. Its message is shown too. */
export const forbidden = (message: Refusal) => failure(message, 'FORBIDDEN');

/** The name that a member gave to what they create or change. Refuses an empty one. */
export function nameOf(value: unknown, what: Named): string {
  const name = typeof value === 'string' ? value.trim() : '';
  if (!name) throw badInput(`A ${what} needs a name`);
  return name;
}

export const notFound = (what: string) => failure(`${what} not found`, 'NOT_FOUND');

/** Returns the record, or throws a NOT_FOUND error that names it. */
export function found<Row>(row: Row | undefined, what: string): Row {
  if (!row) throw notFound(what);
  return row;
}

export const foundMember = (store: Store, id: number) => found(store.members.get(id), 'Member');

/** For rules that depend on the record. A field that is for admins only declares `@admin`. */
export function requireAdministrator({ member }: Context): void {
  if (!isAdministrator(member)) throw forbidden('Administrators only');
}

export function requireSelfOrAdministrator(context: Context, userId: number): void {
  if (context.member.id !== userId) requireAdministrator(context);
}

/** A member whose profile, preferences and subscriptions the caller may change. */
export function editableMember({ store, member }: Context, userId: number): Member {
  const owner = foundMember(store, userId);
  if (!mayEditProfile(member, owner)) throw forbidden('Administrators only');
  return owner;
}
