import type { Page, Request, Route } from '@playwright/test';

/** The URLs of the organisation's own server and of the managed back end. */
export const GRAPHQL = /\/graphql(\/managed)?(\?|$)/;

/** The GraphQL operation that a request sends, to either back end. */
export const operationOf = (request: Request): string | undefined =>
  GRAPHQL.test(request.url()) ? request.postDataJSON()?.operationName : undefined;

export const requestOf = (page: Page, operation: string) =>
  page.waitForRequest((request) => operationOf(request) === operation);

export const responseTo = (page: Page, operation: string) =>
  page.waitForResponse((response) => operationOf(response.request()) === operation);

/** Handles the requests of these operations like `page.route`. Returns a function that ends it. */
export async function routeOperation(
  page: Page,
  operations: string | string[],
  handler: (route: Route) => unknown,
  { times = Infinity } = {},
) {
  const names = [operations].flat();
  let left = times;
  const handle = async (route: Route) => {
    const operation = operationOf(route.request());
    if (left === 0 || !operation || !names.includes(operation)) return route.fallback();
    left -= 1;
    await handler(route);
  };
  await page.route(GRAPHQL, handle);
  return () => page.unroute(GRAPHQL, handle);
}

/** Reads an operation's variables. The managed back end gets their JSON values as text. */
export const valuesOf = (variables: unknown) =>
  JSON.parse(JSON.stringify(variables ?? null), (_key, value) =>
    typeof value === 'string' && /^[[{]/.test(value) ? JSON.parse(value) : value,
  );
