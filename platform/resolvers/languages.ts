/*
 * Lists the organisation's languages with their phrases, adds languages and changes single
 * phrases. A language stores only its own texts under phrases; phrasesOf(null) supplies the
 * default language and decides which keys exist.
 */
import { badInput, failure, found } from '../guards';
import { phrasesFor, phrasesOf } from '../phrases';
import type { Resolvers } from './types';

export const languages: Resolvers = {
  Query: {
    // The stored phrases are held back, and languageMap takes their place.
    getAvailableLanguages: (_, __, { store }) =>
      store.organisation.languages.map(({ phrases: _, ...language }) => ({
        ...language,
        languageMap: phrasesFor(store, `${language.code}-${language.region}`),
      })),

    getDefaultLanguage: () => phrasesOf(null),
  },

  Mutation: {
    createNewLanguage: (_, { input }, { store }) => {
      const { languages } = store.organisation;
      const [name = '', code = '', region = ''] = [input.name, input.code, input.region].map(
        (text) => text.trim(),
      );
      const nameOf = (one: { code: string; region: string }) =>
        `${one.code}-${one.region}`.toLowerCase();
      // Case is ignored, so "EN" with "us" clashes with "en-US".
      const isTaken = languages.some((one) => nameOf(one) === nameOf({ code, region }));
      if (isTaken) throw badInput('This language exists already');
      if (!name || !code || !region) throw badInput('A text is missing');
      // One above the highest id: 1, 2 and 5 give 6. This needs at least one existing language, as
      // Math.max of nothing is -Infinity.
      const id = Math.max(...languages.map((one) => one.id)) + 1;
      languages.push({ id, language: name, code, region, phrases: {} });
      return true;
    },

    updateLanguageValue: (_, { input }, { store }) => {
      const { key, value, languageId } = input;
      const language = found(
        store.organisation.languages.find(({ id }) => id === languageId),
        'Language',
      );
      // Object.hasOwn also refuses inherited names such as "toString".
      if (!Object.hasOwn(phrasesOf(null), key)) throw failure('No such phrase', 'BAD_USER_INPUT');
      // An empty text would leave controls without a name.
      if (value.trim()) language.phrases[key] = value;
      else delete language.phrases[key];
      return true;
    },
  },
};
