/** Maps each stream file's unsigned URL, as used in the playlist, to its signed URL. */
export const streamFiles = (files: string[][] = []): Record<string, string> =>
  Object.fromEntries(files.flat().map((url) => [url.split('?')[0], url]));
