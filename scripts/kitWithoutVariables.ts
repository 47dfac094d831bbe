import type { Plugin } from 'vite';

/**
 * Leaves out how the component kit makes a theme of CSS variables. Ours has none, but the code would
 * load before the first screen.
 */
export const kitWithoutVariables: Plugin = {
  name: 'kit-without-variables',
  apply: 'build',
  load: {
    filter: { id: /\/@mui\/material\/styles\/createThemeWithVars\.mjs$/ },
    handler: () => `export default () => { throw new Error('This build has no CSS variables'); };`,
  },
};
