/*
 * Turns a parsed search into scored hits, limited to what the reader may see. `findRecords` lets
 * the search's form choose the finders, joins their hits, drops those that score 0 and sorts by
 * score if asked. Posts go through `postScorer`, which prepares filters and comments once and
 * returns a function to call for each post; saved searches use it too, for a single post. Filters
 * and text matching work on the same reader-specific values, so a hidden value can't be found by
 * either route.
 */
import { plainText } from '../plainText';
import { filesOf, formValuesFor } from '../posts/formValues';
import { newestFirst } from '../posts/lists';
import type { Store } from '../store';
import { type Comment, isOpenTo } from '../store/comments';
import { byDisplayName, type Member, shownTo } from '../store/members';
import { maySeePost, type Post } from '../store/posts';
import { isChat, maySeeRoom, type Room } from '../store/rooms';
import { folded, wordsOf } from './byName';
import { fieldFilter, isWithinDays, textOfFields } from './fieldFilters';
import { idsIn, isOn, type Search } from './parseSearch';

export type Hit = { score: number } & (
  | { kind: 'post'; record: Post }
  | { kind: 'user'; record: Member }
  | { kind: 'room'; record: Room }
);

/**
 * Points are given per word and added up. For the title "Zebra den", "zebra" earns 4 and "ebra" 2,
 * while a word found only in the text earns 1.
 */
const SCORES = { titleWord: 4, inTitle: 2, inText: 1, nameBonus: 1 };

/** 0 unless every word occurs. A word counts most at the start of a word of the title. */
function scoreOf(words: string[], title: string, text: () => string): number {
  // A search by filters or hashtags alone has no words left. It must still score above 0, or
  // `findRecords` would drop every hit.
  if (!words.length) return SCORES.inText;
  const head = folded(title);
  const headWords = head.split(/[^\p{L}\d]+/u);
  const body = folded(text());
  const scores = words.map((word) => {
    if (headWords.some((one) => one.startsWith(word))) return SCORES.titleWord;
    if (head.includes(word)) return SCORES.inTitle;
    return body.includes(word) ? SCORES.inText : 0;
  });
  // One missing word fails the whole search, however well the others match. The sum needs no
  // initial value because `words` can't be empty here.
  return scores.includes(0) ? 0 : scores.reduce((sum, score) => sum + score);
}

/**
 * "image/png" gives "image" and "application/pdf" gives "file", so `adv_has_file` asks for
 * something other than an image or a video.
 */
const kindOfFile = (mediaType: string) => /^(image|video)\//.exec(mediaType)?.[1] ?? 'file';

/**
 * `fileKinds` is a function so that a post's files are looked up only when a file filter needs
 * them.
 */
type PostTest = (post: Post, more: { comments: Comment[]; fileKinds: () => string[] }) => boolean;

/**
 * A value of "0" or "false" switches the filter off, and every post passes.
 */
const hasFile =
  (kind: string) =>
  (value: string): PostTest =>
  (_, { fileKinds }) =>
    !isOn(value) || fileKinds().includes(kind);

/** The filters that only a post can pass. Each reads its value once for all posts. */
const POST_FILTERS: Record<string, (value: string) => PostTest> = {
  adv_loops: (value) => {
    const ids = new Set(idsIn(value));
    // `idsIn` reads digits only and never yields -1, so a post without a room can't match.
    return ({ roomId }) => ids.has(roomId ?? -1);
  },
  adv_members: (value) => {
    const ids = new Set(idsIn(value));
    // Taking part is enough: the author of the post or of one of the comments handed in may match.
    return (post, { comments }) => [post, ...comments].some(({ authorId }) => ids.has(authorId));
  },
  cc: (value) => {
    const ids = new Set(idsIn(value));
    return ({ mentions }) => mentions.some(({ user_id }) => ids.has(user_id));
  },
  adv_start: (value) => (post) => isWithinDays(post.createdTimestamp, value),
  adv_end: (value) => (post) => isWithinDays(post.createdTimestamp, undefined, value),
  adv_has_file: hasFile('file'),
  adv_has_image: hasFile('image'),
  adv_has_video: hasFile('video'),
};

const postFiltersOf = ({ filters }: Search) =>
  Object.entries(POST_FILTERS).flatMap(([name, filter]) => {
    const value = filters.get(name);
    return value ? filter(value) : [];
  });

/**
 * A lone "#" counts as an ordinary word.
 */
const isHashtag = (word: string) => word.length > 1 && word.startsWith('#');

/**
 * What is left of a search without a post's hashtags, each of which may have several words.
 * Undefined if the search names another one.
 */
function wordsBeside(tags: string[], words: string[]): string[] | undefined {
  // The outer spaces let a tag match whole words only, so "#old" is not cut out of "#older". With
  // the tags "#old mill" and "#stripes", the words "#old mill zebra #stripes" shrink to "zebra".
  let rest = ` ${words.join(' ')} `;
  // Longer tags go first. If "#old" were removed before "#old mill", "mill" would stay behind as a
  // word to find. The sort reorders the array it is given, so callers should pass one of their
  // own.
  for (const tag of tags.sort((a, b) => b.length - a.length)) {
    while (rest.includes(` ${tag} `)) rest = rest.replace(` ${tag} `, ' ');
  }
  const left = rest.split(' ').filter(Boolean);
  return left.some(isHashtag) ? undefined : left;
}

/**
 * Scores posts for this reader: 0 if a post doesn't match, or only by what is hidden from them.
 * `written` are the comments to look through, if not all.
 */
export function postScorer(
  store: Store,
  reader: Member,
  search: Search,
  written = store.comments.all(),
) {
  const { formId, filters } = search;
  const hasHashtags = search.words.some(isHashtag);
  const postFilters = postFiltersOf(search);
  const isFound = (comment: Comment) =>
    !comment.draft && !comment.deleted && isOpenTo(store, comment, reader);
  const passesFields = fieldFilter(store.forms.get(formId)?.fields ?? [], search);
  const commentsByPost = new Map<number, Comment[]>();
  // Grouping once spares a pass over all comments for each post. Drafts, deleted comments and
  // those closed to the reader are left out here, so neither the filters nor the text can match
  // them.
  for (const comment of written.filter(isFound)) {
    commentsByPost.set(comment.postId, [...(commentsByPost.get(comment.postId) ?? []), comment]);
  }

  return (post: Post): number => {
    if (post.status !== 'published' || !maySeePost(store, post, reader)) return 0;
    if (post.archived && !isOn(filters.get('adv_include_archived'))) return 0;
    if (formId && post.formId !== formId) return 0;

    const comments = commentsByPost.get(post.id) ?? [];
    const files = () => filesOf(store, post, reader);
    const fileKinds = () => files().map(({ type }) => kindOfFile(type));
    if (!postFilters.every((passes) => passes(post, { comments, fileKinds }))) return 0;

    // These are the fields of the post's own form, since the search may not name one.
    const fields = store.forms.get(post.formId)?.fields ?? [];
    const values = formValuesFor(store, post, reader);
    if (!passesFields(values)) return 0;

    const title = plainText(post.title);
    const text = () =>
      [
        textOfFields(fields, values),
        ...files().map(({ name }) => name),
        ...comments.map(({ body }) => plainText(body)),
      ].join(' ');
    // Stored tags get exactly one "#", whether or not they were saved with it. Hashtags typed in
    // the title or text count as well, but those are single words.
    const tags = () => [
      ...post.tags.map((tag) => wordsOf(tag.replace(/^#?/, '#')).join(' ')),
      ...(`${title} ${text()}`.match(/#[\p{L}\p{M}\d_-]+/gu) ?? []).map(folded),
    ];
    // Tags are collected only when the search has a hashtag. If hashtags were all it had, the
    // empty list left over scores 1.
    const words = hasHashtags ? wordsBeside(tags(), search.words) : search.words;
    return words ? scoreOf(words, title, text) : 0;
  };
}

/** Newest first. A recurring event is listed once, by its first occurrence that matches. */
function findPosts(store: Store, reader: Member, search: Search): Hit[] {
  const scorePost = postScorer(store, reader, search);
  const listedSeries = new Set<number>();
  return store.posts
    .all()
    .sort(newestFirst)
    .flatMap((record) => {
      const score = scorePost(record);
      // The score is checked before the series is marked, so an occurrence that doesn't match
      // can't use up its series' place.
      if (!score || (record.series && listedSeries.has(record.series.id))) return [];
      if (record.series) listedSeries.add(record.series.id);
      return { kind: 'post', record, score };
    });
}

/** Members and rooms rank above posts that match equally well. */
const withBonus = (score: number) => score && score + SCORES.nameBonus;

function findMembers(store: Store, reader: Member, search: Search): Hit[] {
  const fields = store.forms.find(({ type }) => type === 'profile')?.fields ?? [];
  const readable = fields.filter(({ security }) => security === 'all');
  const readableValues = ({ customFormFields }: Member) =>
    Object.fromEntries(
      Object.entries(customFormFields).filter(([key]) => readable.some(({ name }) => name === key)),
    );
  // The filter knows all fields but is given readable values only. A term on a hidden field
  // therefore still applies, and fails for want of a value.
  const passesFields = fieldFilter(fields, search);
  return store.members
    .filter(({ disabled }) => !disabled || isOn(search.filters.get('adv_search_disabled')))
    .filter((member) => passesFields(readableValues(member)))
    .sort(byDisplayName)
    .map((record) => {
      const text = () =>
        [
          `@${record.alias}`,
          ...shownTo(reader, record, record.emails).map(({ address }) => address),
          textOfFields(readable, record.customFormFields),
        ].join(' ');
      const score = withBonus(scoreOf(search.words, record.displayName, text));
      return { kind: 'user', record, score };
    });
}

const findRooms = (store: Store, reader: Member, { words }: Search): Hit[] =>
  store.rooms
    .filter((room) => !isChat(room) && maySeeRoom(room, reader))
    .sort((a, b) => a.name.localeCompare(b.name))
    .map((record) => {
      const score = withBonus(scoreOf(words, record.name, () => plainText(record.description)));
      return { kind: 'room', record, score };
    });

/** A form decides the kind of record. Without one, a plain keyword finds all three kinds. */
function findersFor(store: Store, search: Search) {
  const formType = store.forms.get(search.formId)?.type;
  if (formType === 'profile') return [findMembers];
  if (formType === 'loop') return [findRooms];
  // Filters such as `adv_loops` suit only posts, so setting one leaves members and rooms out.
  const isPlain = !search.formId && search.words.length > 0 && !postFiltersOf(search).length;
  return isPlain ? [findPosts, findMembers, findRooms] : [findPosts];
}

/** Everything that matches and that the reader may see. By date, members and rooms come last. */
export function findRecords(store: Store, reader: Member, search: Search): Hit[] {
  const hits = findersFor(store, search)
    .flatMap((find) => find(store, reader, search))
    .filter(({ score }) => score > 0);
  // The sort is stable, so equal scores keep the finders' order: posts newest first, then members
  // and rooms by name.
  return search.byRelevance ? hits.sort((a, b) => b.score - a.score) : hits;
}
