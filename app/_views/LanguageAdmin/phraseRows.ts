import type { Language } from 'app/vantor/hooks/settings/query/useAvailableLanguages';

/** A phrase: its id, its default text, and its text in each language that has one. */
export interface PhraseRow {
  id: string;
  default: string;
  [languageField: string]: string;
}

/** Names a language's column. Its id is read back from the name when a cell is saved. */
const fieldOf = ({ id, language, code, region }: Language) =>
  JSON.stringify({ id, language, code, region });

export const languageIdOf = (field: string) => Number(JSON.parse(field).id);

export const phraseRows = (defaults: Record<string, string>, languages: Language[]): PhraseRow[] =>
  Object.entries(defaults).map(([id, text]) => {
    const texts = languages.flatMap((language) => {
      const translation = language.languageMap?.[id];
      return translation ? [[fieldOf(language), translation]] : [];
    });
    return { id, default: text, ...Object.fromEntries(texts) };
  });

interface LanguageColumn {
  field: string;
  headerName: string;
}

/** A column for each language, once there is a phrase that all of them have. */
export function languageColumns(rows: PhraseRow[], languages: Language[]): LanguageColumn[] {
  const fields = languages.map(fieldOf);
  if (!rows.some((row) => fields.every((field) => row[field]))) return [];
  return languages.map((language) => {
    const { id, language: name = '', code = '', region = '' } = language;
    return { field: fieldOf(language), headerName: `${id}: '${name}' ${code}-${region}` };
  });
}

/** Typed blanks also stand for the underscores of an id. The phrases in `kept` are always found. */
export function findPhrases(
  rows: PhraseRow[],
  searchText: string,
  kept: readonly string[] = [],
): PhraseRow[] {
  const text = searchText.toLowerCase();
  const asId = text.replaceAll(' ', '_');
  const matches = (value: string) => {
    const lower = value.toLowerCase();
    return lower.includes(text) || lower.includes(asId);
  };
  return rows.filter((row) => kept.includes(row.id) || Object.values(row).some(matches));
}
