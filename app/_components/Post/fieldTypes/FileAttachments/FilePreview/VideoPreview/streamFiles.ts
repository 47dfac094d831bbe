/** The signed address of each file of a stream, by the plain one under which the stream names it. */
export const streamFiles = (files: string[][] = []): Record<string, string> =>
  Object.fromEntries(files.flat().map((address) => [address.split('?')[0], address]));
