/** Made at build time: every icon there is, in pieces by the first three letters of its name. */
declare module 'virtual:icon-pieces' {
  export const pieces: Record<string, () => Promise<import('./findIcon').IconSet>>;
}
