const capitalize = (word) => word[0].toUpperCase() + word.slice(1);

function entryOf({ operation, name: { value: name }, typeCondition }) {
  if (!operation) {
    return `'fragment ${name} on ${typeCondition.name.value}': [${name}Fragment, unknown];`;
  }
  const type = name + capitalize(operation);
  return `'${operation} ${name}': [${type}, ${type}Variables];`;
}

/** Codegen plugin: the result and variable types of each document, keyed by its opening words. */
exports.plugin = (_schema, files) => {
  const entries = files.flatMap(({ document }) => document.definitions.map(entryOf));
  return `export interface DocumentTypes {\n  ${entries.join('\n  ')}\n}\n`;
};
