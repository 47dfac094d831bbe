// The query makes a module of its own: without it, the whole set would move into the first script,
// where single icons are imported by name.
declare module '@fortawesome/free-solid-svg-icons?whole' {
  export * from '@fortawesome/free-solid-svg-icons';
}

declare module '@fortawesome/free-regular-svg-icons?whole' {
  export * from '@fortawesome/free-regular-svg-icons';
}
