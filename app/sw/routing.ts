/** Operations whose responses hold secrets, or must always come from the server. */
const NEVER_CACHED = [
  /ExternalSync|MiniApp|CloudAccount|AuthServer/i,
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
