/** Generated at build time: every available icon, each in its own lazily loaded file. */
declare module 'virtual:stored-icons' {
  export const fetchIcon: (name: string) => Promise<import('./iconStyle').Outlines>;
}

declare module 'virtual:stored-icon-names' {
  export const iconNames: ReadonlySet<string>;
}
