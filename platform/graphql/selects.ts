import {
  type FieldNode,
  type FragmentDefinitionNode,
  type GraphQLResolveInfo,
  Kind,
  type SelectionSetNode,
} from 'graphql';

type FindFragment = (name: string) => FragmentDefinitionNode | null | undefined;

/**
 * The fields that are selected directly below some others, those of fragments included. A fragment
 * counts once: two that spread each next one twice would otherwise double the work at every step.
 */
export function fieldsBelow(
  parents: readonly { selectionSet?: SelectionSetNode }[],
  findFragment: FindFragment,
): FieldNode[] {
  const seen = new Set<string>();
  const fieldsIn = (selectionSet?: SelectionSetNode): FieldNode[] =>
    (selectionSet?.selections ?? []).flatMap((node) => {
      if (node.kind === Kind.FIELD) return node;
      if (node.kind === Kind.INLINE_FRAGMENT) return fieldsIn(node.selectionSet);
      const name = node.name.value;
      if (seen.has(name)) return [];
      seen.add(name);
      return fieldsIn(findFragment(name)?.selectionSet);
    });
  return parents.flatMap(({ selectionSet }) => fieldsIn(selectionSet));
}

/** Whether the operation selects this path below the field being resolved, fragments included. */
export function selects(
  { fieldNodes, fragments }: Pick<GraphQLResolveInfo, 'fieldNodes' | 'fragments'>,
  ...path: string[]
): boolean {
  const matches = path.reduce(
    (parents, name) =>
      fieldsBelow(parents, (fragment) => fragments[fragment]).filter(
        (field) => field.name.value === name,
      ),
    fieldNodes,
  );
  return matches.length > 0;
}
