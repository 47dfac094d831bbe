/** The package ships no types for its light build, so reuse those of the full one. */
declare module 'hls.js/light' {
  export { default } from 'hls.js';
}
