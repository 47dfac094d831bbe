/** A record as a query: percent-encoded, in its own order, a blank as "%20". */
export const encodeParamsToURL = (params: Record<string, string | number>) =>
  Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
