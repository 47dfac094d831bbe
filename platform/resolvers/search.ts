import { type PageRequest, pageOf } from '../paging';
import { findEntities } from '../search/findEntities';
import { findRecords, type Hit } from '../search/findRecords';
import { keywordSearch, parseSearch } from '../search/parseSearch';
import { resultRow } from '../search/resultRows';
import { shownTo } from '../store/members';
import type { Resolvers } from './types';

const PAGE_SIZE = 20;

const TYPE_NAMES = { post: 'Post', user: 'User', room: 'Room' } as const;

/** Pages by number only: hits of different kinds may share an id. */
const pageOfHits = (hits: Hit[], cursor: PageRequest['cursor']) =>
  pageOf(
    hits.map((hit) => ({ ...hit, id: hit.record.id })),
    { pageSize: PAGE_SIZE, cursor: { page: cursor?.page } },
  );

export const search: Resolvers = {
  Query: {
    searchWithPagination: (_, { input, cursor }, context) => {
      const entities = findEntities(context, input);
      const page = cursor?.page ?? 0;
      const end = (page + 1) * PAGE_SIZE;
      return {
        results: entities.slice(page * PAGE_SIZE, end),
        cursor: { page: page + 1, hasMore: end < entities.length },
      };
    },

    getKeywordSearchResults: (_, { input }, { store, member }) => {
      const wanted = keywordSearch(input.keyword ?? '');
      const hits = wanted.words.length ? findRecords(store, member, wanted) : [];
      const { rows, cursor } = pageOfHits(hits, input.cursor);
      const results = rows.map(({ kind, record }) => ({ ...record, __typename: TYPE_NAMES[kind] }));
      return { results, cursor };
    },

    getSearchResults: (_, { input }, { store, member }) => {
      const hits = findRecords(store, member, parseSearch(input?.searchValue ?? ''));
      const { rows, cursor } = pageOfHits(hits, input?.cursor);
      return { results: rows.map((hit) => resultRow(store, member, hit)), cursor };
    },

    /** Somebody's unverified address doesn't keep its real owner from being invited. */
    searchForMemberByEmail: (_, { email }, { store, member }) =>
      store.members.find((user) =>
        shownTo(member, user, user.emails).some(
          ({ address, valid }) => valid && address.toLowerCase() === email.toLowerCase(),
        ),
      ),
  },

  Mutation: {
    /** A no-op: search reads the store directly, so there is no index to rebuild. */
    reindexIndividual: () => true,
  },
};
