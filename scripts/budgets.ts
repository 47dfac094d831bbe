/** What may load until a first screen shows, however large the client grows. Bytes are gzipped. */
export const budgets = {
  signIn: { scriptBytes: 250_000 },
  homeFeed: { scriptBytes: 360_000, requests: 55 },
};
