import { debounce } from 'app/_helpers/hooks/rateLimit';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { findEmoji, searchEmoji } from './emojiIndex';
import {
  codeMenuItemTemplate,
  codeSelectTemplate,
  type EmojiRecord,
  emojiMenuItemTemplate,
  emojiSelectTemplate,
} from './templates';

const SEARCH_DELAY = 500;

export interface Suggestion {
  /** The HTML of its row in the menu. */
  row: () => string;
  /** Called when it is picked. Returns the HTML that replaces the trigger and the typed text. */
  pick: () => string;
}

type Offer = (suggestions: Suggestion[]) => void;

export interface Collection {
  trigger: string;
  /** Whether the menu opens for the text that was typed after the trigger. */
  accepts: (text: string) => boolean;
  /** May offer late, and more than once. */
  values: (text: string, offer: Offer) => void;
}

const isWord = (text: string) => !/\s/.test(text);

/** Short codes, by what is typed after the colon. */
const EMOTICONS = new Map(
  Object.entries({
    slightly_smiling_face: [')', '-)'],
    confused: ['/'],
    disappointed: ['(', '-('],
    stuck_out_tongue: ['p', '-p', '-b', 'b'],
    smile: ['D', '-D'],
    kissing_heart: ['*', '-*'],
  }).flatMap(([code, emoticons]) => emoticons.map((typed) => [typed, code] as const)),
);

async function emoticon(code: string): Promise<EmojiRecord[]> {
  const emoji = await findEmoji(code);
  return emoji ? [{ ...emoji, short: true }] : [];
}

function emojiValues(find: (text: string) => Promise<EmojiRecord[]>): Collection['values'] {
  let latestText: string;
  return async (text, offer) => {
    latestText = text;
    // If the index can't be loaded, the text simply stays as typed.
    const found = await find(text).catch(() => []);
    if (text !== latestText) return;
    offer(
      found.map((emoji) => ({
        row: () => emojiMenuItemTemplate(emoji),
        pick: () => emojiSelectTemplate(emoji),
      })),
    );
  };
}

const getShortEmojiCollection = (short: { trigger: string; searchWord: string }): Collection => ({
  trigger: short.trigger,
  // Picking would swallow the rest of a longer word, such as "<30".
  accepts: (text) => text === '',
  values: emojiValues(() => emoticon(short.searchWord)),
});

export const getEmojiCollections = (): Collection[] => [
  {
    trigger: ':',
    accepts: (text) => text !== '' && isWord(text),
    values: emojiValues((text) => {
      const code = EMOTICONS.get(text);
      return code ? emoticon(code) : searchEmoji(text);
    }),
  },
  getShortEmojiCollection({ trigger: '<3', searchWord: 'heart' }),
  getShortEmojiCollection({ trigger: '8)', searchWord: 'sunglasses' }),
  getShortEmojiCollection({ trigger: 'haha', searchWord: 'joy' }),
  getShortEmojiCollection({ trigger: 'LOL', searchWord: 'joy' }),
];

export const codeCollection: Collection = {
  trigger: '```',
  accepts: () => true,
  values: (text, offer) =>
    offer([{ row: () => codeMenuItemTemplate(text), pick: () => codeSelectTemplate(text || ' ') }]),
};

interface SearchSource {
  trigger: string;
  search: (text: string) => Promise<SearchEntity[]>;
  toSuggestion: (entity: SearchEntity) => Suggestion;
}

/**
 * Searches at the first and last key of a burst. Meanwhile it offers those previous results that
 * fit the text, so that a quick Enter doesn't pick someone else.
 */
export function getSearchCollection({ trigger, search, toSuggestion }: SearchSource) {
  let typed = '';
  let results = { text: '', entities: [] as SearchEntity[] };
  const fits = ({ label }: SearchEntity) =>
    results.text === typed || label.toLowerCase().includes(typed.toLowerCase());
  const suggestions = () => results.entities.filter(fits).map(toSuggestion);
  const run = async (text: string, offer: Offer) => {
    const entities = await search(text).catch(() => undefined);
    if (!entities) return;
    results = { text, entities };
    offer(suggestions());
  };
  const runDebounced = debounce(run, SEARCH_DELAY, { leading: true });
  return {
    trigger,
    accepts: isWord,
    cancel: () => runDebounced.cancel(),
    values(text: string, offer: Offer) {
      typed = text;
      offer(suggestions());
      runDebounced(text, offer);
    },
  };
}
