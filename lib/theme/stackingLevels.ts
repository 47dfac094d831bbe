/** What covers what in the window. Levels below 1000 order the elements within a component. */
export const stackingLevels = {
  header: 1000,
  rightDrawer: 1200,
  adminButtons: 1250,
  blurBelowDialogs: 1299,
  dialog: 1300,
  optionList: 1300,
  blockingLayer: 1399,
  toast: 1400,
  editorSuggestions: 1400,
  editorPopup: 10_000,
  menu: 14_000,
  blurAboveAll: 20_000,
  tooltip: 20_000,
};
