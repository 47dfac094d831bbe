import type {
  badgeDetailsFieldsFragment,
  roomSummaryFieldsFragment,
} from 'app/vantor/gql/generated/operations';
import type { FormField } from '../forms/query/Form';
import type { SearchEntity } from './SearchEntity';

/** What the `typeSpecificProps` of each type of entity hold. */
interface EntityRecords {
  badge: badgeDetailsFieldsFragment;
  formFieldTemplate: FormField;
  group: { id: number; name: string };
  room: Pick<roomSummaryFieldsFragment, 'id' | 'name' | 'iconUrl' | 'svgIcon'>;
  user: { id: number; displayName: string; avatarSrc?: string | null; alias?: string };
}

/** The id of the record behind an entity. The entity's own id also names its type. */
export const idOf = ({ typeSpecificProps }: SearchEntity) => Number(typeSpecificProps?.id);

/** The records behind the entities of one type, in their order. */
export const recordsOf = <Type extends keyof EntityRecords>(
  type: Type,
  entities: readonly SearchEntity[],
) =>
  entities
    .filter((entity) => entity.type === type)
    .map(({ typeSpecificProps }) => typeSpecificProps as unknown as EntityRecords[Type]);
