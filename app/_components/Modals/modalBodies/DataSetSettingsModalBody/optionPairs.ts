import { parseJSON } from 'app/_helpers/parseJSON';

interface Pair {
  name: string;
  value: string;
}

/** An entry's options, which are stored as a list of pairs, a map, or JSON text of either. */
export function optionPairs(stored: unknown): Pair[] {
  const options = typeof stored === 'string' ? parseJSON(stored) : stored;
  if (Array.isArray(options)) {
    return options.map((pair) => {
      const { name, key, value } = Object(pair);
      return { name: String(name ?? key ?? ''), value: String(value ?? '') };
    });
  }
  if (typeof options === 'string') return options ? [{ name: '', value: options }] : [];
  return Object.entries(options ?? {}).map(([name, value]) => ({ name, value: String(value) }));
}
