import type { SearchEntity } from './SearchEntity';

/** Whether a text matches an entry's label or any of its fields, such as an email address. */
export const isOptionDefined = ({ label, typeSpecificProps }: SearchEntity, text: string) =>
  label === text ||
  Object.values(typeSpecificProps ?? {}).some(
    (field) => String(field ?? '').toLocaleLowerCase() === text.toLocaleLowerCase(),
  );
