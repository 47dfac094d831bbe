const { getNamedType, isObjectType } = require('graphql');

const jsonFieldsOf = (type) =>
  Object.values(type.getFields())
    .filter((field) => getNamedType(field.type).name === 'JSON')
    .map(({ name }) => name);

/** Codegen plugin: the names of each type's JSON fields, and of the types that can be deleted. */
exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter(isObjectType);
  const fields = types
    .map((type) => [type.name, jsonFieldsOf(type)])
    .filter(([, names]) => names.length > 0);
  const deletable = types.filter((type) => type.getFields().deleted).map(({ name }) => name);
  return [
    `export const jsonFields: Record<string, string[]> = ${JSON.stringify(Object.fromEntries(fields), null, 2)};`,
    `export const deletableTypes: string[] = ${JSON.stringify(deletable)};\n`,
  ].join('\n');
};
