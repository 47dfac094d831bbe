import type { GraphQLField, GraphQLSchema } from 'graphql';
import type { Context } from '../context';
import { failure } from '../guards';
import { isAdministrator, isSupport, isTeamAdministrator, type Member } from '../store/members';

/** One entry per directive in schema/access.graphql. */
const ROLES = {
  // A request without a valid session never reaches a field.
  member: { label: 'Members', includes: () => true },
  teamAdmin: { label: 'Administrators', includes: isTeamAdministrator },
  admin: { label: 'Administrators', includes: isAdministrator },
  superAdmin: {
    label: 'Super administrators',
    includes: ({ adminLevel }) => adminLevel === 'super',
  },
  support: { label: 'Support staff', includes: isSupport },
} satisfies Record<string, { label: string; includes(member: Member): boolean }>;

export type Role = keyof typeof ROLES;

const isRole = (name: string): name is Role => Object.hasOwn(ROLES, name);

interface RootField {
  operation: 'query' | 'mutation' | 'subscription';
  field: GraphQLField<unknown, Context>;
  role: Role;
}

/** Every root field with its declared role. Throws for a field with none, or with several. */
export function rootFields(schema: GraphQLSchema): RootField[] {
  const roots = [
    ['query', schema.getQueryType()],
    ['mutation', schema.getMutationType()],
    ['subscription', schema.getSubscriptionType()],
  ] as const;
  return roots.flatMap(([operation, type]) =>
    Object.values(type?.getFields() ?? {}).map((field) => {
      const directives = field.astNode?.directives ?? [];
      const [role, another] = directives.map(({ name }) => name.value).filter(isRole);
      if (!role || another) {
        throw new Error(`${field.name} needs exactly one of @${Object.keys(ROLES).join(', @')}`);
      }
      return { operation, field, role };
    }),
  );
}

/** Puts the role check in front of every root resolver. Throws for a field with no resolver. */
export function enforceAccess(schema: GraphQLSchema): void {
  for (const { operation, field, role } of rootFields(schema)) {
    const entry = operation === 'subscription' ? 'subscribe' : 'resolve';
    const resolver = field[entry];
    if (!resolver) throw new Error(`${field.name} has no resolver`);
    const { label, includes } = ROLES[role];
    field[entry] = (source, args, context, info) => {
      if (!includes(context.member)) throw failure(`${label} only`, 'FORBIDDEN', { role });
      return resolver(source, args, context, info);
    };
  }
}
