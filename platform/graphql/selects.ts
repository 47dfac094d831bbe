import { type FieldNode, type GraphQLResolveInfo, Kind, type SelectionSetNode } from 'graphql';

/** Whether the operation selects this path below the field being resolved, fragments included. */
export function selects(
  { fieldNodes, fragments }: Pick<GraphQLResolveInfo, 'fieldNodes' | 'fragments'>,
  ...path: string[]
): boolean {
  const fieldsIn = (parent?: { selectionSet?: SelectionSetNode }): FieldNode[] =>
    (parent?.selectionSet?.selections ?? []).flatMap((node) => {
      if (node.kind === Kind.FIELD) return node;
      return fieldsIn(node.kind === Kind.FRAGMENT_SPREAD ? fragments[node.name.value] : node);
    });
  const matches = path.reduce(
    (parents, name) => parents.flatMap(fieldsIn).filter((field) => field.name.value === name),
    fieldNodes,
  );
  return matches.length > 0;
}
