import { isEqual } from './isEqual';

/** The stored values, overlaid with the fields in which `edited` differs from `base`. */
export function keepEdits<Fields extends object>(
  edited: Fields,
  base: Fields,
  stored: Fields,
): Fields {
  const merged = { ...stored };
  for (const key in edited) if (!isEqual(edited[key], base[key])) merged[key] = edited[key];
  return merged;
}
