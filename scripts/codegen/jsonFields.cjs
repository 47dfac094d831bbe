const { getNamedType, isObjectType } = require('graphql');

const jsonFieldsOf = (type) =>
  Object.values(type.getFields())
    .filter((field) => getNamedType(field.type).name === 'JSON')
    .map(({ name }) => name);

/** Codegen plugin: the names of each type's JSON fields. */
exports.plugin = (schema) => {
  const entries = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .map((type) => [type.name, jsonFieldsOf(type)])
    .filter(([, fields]) => fields.length > 0);
  const fields = JSON.stringify(Object.fromEntries(entries), null, 2);
  return `export const jsonFields: Record<string, string[]> = ${fields};\n`;
};
