import { escapeHTML } from 'app/_helpers/escapeHTML';

export type MergeTags = Record<string, string>;

export interface Replacement {
  placeholder: string;
  replacementHTML: string;
  required?: boolean;
}

/** Keys the values by their tags as they are written in a design: `{{name}}`. */
export const inBraces = (mergeTags: MergeTags): MergeTags =>
  Object.fromEntries(Object.entries(mergeTags).map(([name, value]) => [`{{${name}}}`, value]));

/** Replaces each known tag with its escaped value. The keys include the braces. */
export const fillMergeTags = (html: string, mergeTags: MergeTags) =>
  html.replace(/\{\{[^{}]+\}\}/g, (tag) => {
    const value = mergeTags[tag];
    return value === undefined ? tag : escapeHTML(value).replaceAll("'", '&#39;');
  });

/** Drops the marks of content blocks, which only mails have filled in. */
export const withoutContentMarks = (html: string) =>
  html.replace(/\[(AppLinks|FeaturedPosts)\]/g, '');

/** Replaces the first occurrence of each placeholder. A callback keeps "$&" in the HTML literal. */
export const replacePlaceholders = (html: string, replacements: Replacement[]) =>
  replacements.reduce(
    (result, { placeholder, replacementHTML }) =>
      result.replace(placeholder, () => replacementHTML),
    html,
  );
