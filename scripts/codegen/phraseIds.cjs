/** Codegen plugin: the union of the phrase ids in its config. */
exports.plugin = (_schema, _files, { ids }) =>
  `export type PhraseId =\n${ids.map((id) => `  | ${JSON.stringify(id)}`).join('\n')};\n`;
