import { posix } from 'node:path';
import { type ESTree, parseSync, Visitor } from 'vite';
import { layerOf, mayImport } from './layers.ts';

/** A computed path counts by its fixed beginning. */
function textOf(source: ESTree.Node) {
  if (source.type === 'TemplateLiteral') return source.quasis[0]?.value.raw;
  return source.type === 'Literal' ? String(source.value) : undefined;
}

function importsIn(file: string, code: string) {
  const parsed = parseSync(file, code);
  if (parsed.errors[0]) throw new Error(`${file}: ${parsed.errors[0].message}`);
  // The parser's summary is much cheaper than its syntax tree, but lacks `import()` types.
  if (!/\bimport\s*\(/.test(code)) {
    const { staticImports, staticExports } = parsed.module;
    const requests = [...staticImports, ...staticExports.flatMap(({ entries }) => entries)];
    const specifiers = new Set(requests.flatMap(({ moduleRequest }) => moduleRequest?.value ?? []));
    return [...specifiers].map((specifier) => ({ specifier, isOnDemand: false }));
  }
  const found: { specifier: string; isOnDemand: boolean }[] = [];
  const add =
    (isOnDemand: boolean) =>
    ({ source }: { source: ESTree.Node | null }) => {
      const specifier = source && textOf(source);
      if (specifier) found.push({ specifier, isOnDemand });
    };
  new Visitor({
    ImportDeclaration: add(false),
    ExportNamedDeclaration: add(false),
    ExportAllDeclaration: add(false),
    ImportExpression: add(true),
    TSImportType: add(true),
  }).visit(parsed.program);
  return found;
}

/** The path from the repository's root, or nothing for a package that belongs to no layer. */
function resolve(file: string, specifier: string) {
  const path = specifier.replace(/\?.*/, '');
  if (path.startsWith('.')) return posix.join(posix.dirname(file), path);
  if (/^(app|lib|platform)\//.test(path)) return posix.normalize(path);
  return layerOf(path) && path;
}

/** One message for each import of this file that goes against the layers. */
export function violationsIn(file: string, code: string) {
  const layer = layerOf(file);
  if (!layer) return [`${file} is in no layer`];
  return importsIn(file, code).flatMap(({ specifier, isOnDemand }) => {
    const target = resolve(file, specifier);
    if (!target || mayImport(file, target, isOnDemand)) return [];
    return `${file} (${layer}) must not import ${target} (${layerOf(target) ?? 'no layer'})`;
  });
}
