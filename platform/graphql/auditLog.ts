import type { GraphQLSchema } from 'graphql';
import { secondsNow } from '../clock';
import type { Context } from '../context';
import type { AuditObjectType } from '../generated/resolvers';
import { rootFields } from './access';

/** What an operation changes, by its name. The first match decides. */
const OBJECTS: [RegExp, AuditObjectType][] = [
  [/Folder/, 'folder'],
  [/Room/, 'room'],
  [/Form|DataSet/, 'form'],
  [/AuthServer|Sync|Setting|Plugin|Menu|Language|Newsletter|Collection/, 'settings'],
  [/User|Group|Email|Badge|list$/i, 'user'],
];

export const objectOf = (action: string): AuditObjectType =>
  OBJECTS.find(([names]) => names.test(action))?.[1] ?? 'unknown';

const SECRET = /password|secret|token|private|credential|api_?key|^access$|^settings$|^options$/i;

/** Anybody who reads the log could use a password in it. */
function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key,
      SECRET.test(key) ? '[hidden]' : withoutSecrets(inner),
    ]),
  );
}

/** Owners may do these too, but they change what others see. */
const ALSO_LOGGED = new Set([
  'createRoom',
  'editRoom',
  'deleteRoom',
  'deleteFolder',
  'createNewsletter',
  'updateNewsletter',
  'enableNewsletter',
  'disableNewsletter',
]);

/** Adds what an administrator has just done. `input` is stored without its secrets. */
export function logAction({ store, member }: Context, action: string, input: unknown): void {
  store.auditLog.add({
    userId: member.id,
    action,
    object: objectOf(action),
    logData: withoutSecrets(input),
    timestamp: secondsNow(),
  });
}

/** Logs every operation that only administrators may call, once it has succeeded. */
export function keepAuditLog(schema: GraphQLSchema): void {
  for (const { operation, field, role } of rootFields(schema)) {
    const { resolve, name } = field;
    if (operation !== 'mutation' || !resolve) continue;
    if (role === 'member' && !ALSO_LOGGED.has(name)) continue;
    field.resolve = async (source, args, context: Context, info) => {
      const result = await resolve(source, args, context, info);
      logAction(context, name, args.input ?? args);
      return result;
    };
  }
}
