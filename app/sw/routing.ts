/** Matches the operations, root fields and types whose data must never reach a stored cache. */
export const HOLDS_SECRETS =
  /ExternalSync|Sync(Setting|Connection)|Auth(Server|Setting)|MiniApp|AWSAccount|Plugin/i;

/** Operations whose responses hold secrets, or must always come from the server. */
const NEVER_CACHED = [
  HOLDS_SECRETS,
  /^(GetSyncJobStatus|SearchForMemberByEmail|GetPersonalHomefeedApps|GetPostLanguageTranslation)$/,
];

/** Whether a request is one of these GraphQL operations, and may be cached. */
export function isCached({ method, url }: Pick<Request, 'method' | 'url'>, operations: string[]) {
  const { pathname, searchParams } = new URL(url);
  const name = searchParams.get('op') ?? '';
  return (
    method === 'POST' &&
    pathname.endsWith('/graphql') &&
    operations.includes(name) &&
    !NEVER_CACHED.some((pattern) => pattern.test(name))
  );
}
