/** Generated at build time: every available icon, each in its own lazily loaded file. */
declare module 'virtual:stored-icons' {
  export const hasIcon: (name: string) => boolean;
  export const fetchIcon: (name: string) => Promise<import('./iconStyle').Outlines>;
}
