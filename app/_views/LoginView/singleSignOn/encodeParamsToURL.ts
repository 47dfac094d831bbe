/** Builds a query string in key order, percent-encoding the values (a space becomes "%20"). */
export const encodeParamsToURL = (params: Record<string, string | number>) =>
  Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
