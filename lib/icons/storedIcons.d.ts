/** Made at build time: all icons there are, each in a file of its own. */
declare module 'virtual:stored-icons' {
  export const hasIcon: (name: string) => boolean;
  export const fetchIcon: (name: string) => Promise<import('./iconStyle').Outlines>;
}
