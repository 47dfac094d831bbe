import type { CollectionInput } from 'app/vantor/gql/generated/operations';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import type { AudienceEntry, EditableCollection } from './Collection';

/** Input types refuse the `__typename` that the cache adds to every object. */
function withoutTypename<Value extends object>(value: Value & { __typename?: string }) {
  const { __typename, ...fields } = value;
  return fields;
}

/** A picker's entries have ids like "user-12", the server's have integers. */
const idsOf = (entries?: AudienceEntry[]) =>
  entries?.map(({ id }) => parseId(String(id).replace(/^\w+-/, '')));

/** The input for creating or updating a collection. Fields that were never set are not sent. */
export function cleanCollectionForSaving(collection: EditableCollection): CollectionInput {
  const { id, value = '', svgIcon, config } = collection;
  return {
    ...withoutTypename(collection),
    id: typeof id === 'number' ? id : null,
    value,
    svgIcon: svgIcon && { ...withoutTypename(svgIcon), name: svgIcon.name ?? '' },
    config: {
      ...withoutTypename(config),
      usersAllowed: idsOf(config.usersAllowed),
      usersBlacklist: idsOf(config.usersBlacklist),
      groupsAllowed: idsOf(config.groupsAllowed),
      groupsBlacklist: idsOf(config.groupsBlacklist),
      items: config.items.map((item) => withoutTypename(item)),
    },
  };
}
