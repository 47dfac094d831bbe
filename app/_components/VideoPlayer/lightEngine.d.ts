/** The engine without what only broadcasters need; the package describes it under its whole name alone. */
declare module 'hls.js/light' {
  export { default } from 'hls.js';
}
