const WORD = /\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{Lo}\p{Lm}\p{M}]+|\p{N}+/gu;

/** "very_high" and "veryHigh" become "Very High". Latin letters lose their diacritics. */
export function startCase(text: string): string {
  const plain = text
    .normalize('NFD')
    .replace(/(\p{Script=Latin})\p{M}+/gu, '$1')
    .normalize()
    .replace(/['’]/g, '');
  return (plain.match(WORD) ?? [])
    .map((word) => word.replace(/^./u, (first) => first.toUpperCase()))
    .join(' ');
}
