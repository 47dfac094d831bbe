import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export const SearchListView = { filters: 'filters', results: 'results' } as const;
export type SearchListView = keyof typeof SearchListView;

export const SearchSortType = { relevant: 'relevant', recent: 'recent' } as const;
export type SearchSortType = keyof typeof SearchSortType;

export type FilterValue = string | number | boolean | undefined;
/** A Map, because the order is part of the search string and objects reorder numeric keys. */
export type Filters = ReadonlyMap<string, FilterValue>;
export type ExtraFieldProps = Readonly<Record<string, SearchEntity[]>>;

export interface SearchState {
  /** As it appears in the search string; `decodeFormValue` gives the text to show. */
  keyword: string;
  /** 0 or absent for all forms. A string when it was read from the URL. */
  formId?: number | string;
  fields: Filters;
  viewType: SearchListView;
  sortType: SearchSortType;
  /** What the pickers show for their filters. Not part of the search string. */
  extraFieldProps: ExtraFieldProps;
}

export const DEFAULT_INITIAL_STATE: SearchState = {
  keyword: '',
  formId: 0,
  fields: new Map(),
  viewType: SearchListView.filters,
  sortType: SearchSortType.relevant,
  extraFieldProps: {},
};

export const SearchActionType = {
  setFormId: 'setFormId',
  updateFields: 'updateFields',
  updateKeyword: 'updateKeyword',
  setListView: 'setListView',
  setListSort: 'setListSort',
  setExtraFieldProps: 'setExtraFieldProps',
  restore: 'restore',
} as const;

export type SearchAction =
  | { type: 'setFormId'; formId: SearchState['formId'] }
  | { type: 'updateFields'; fieldUpdates: Readonly<Record<string, FilterValue>> }
  | { type: 'updateKeyword'; keyword: string }
  | { type: 'setListView'; viewType: SearchListView }
  | { type: 'setListSort'; sortType: SearchSortType }
  | { type: 'setExtraFieldProps'; extraFieldProps: ExtraFieldProps }
  | { type: 'restore'; state: SearchState };

export function searchReducer(state: SearchState, action: SearchAction): SearchState {
  switch (action.type) {
    case SearchActionType.setFormId:
      return { ...state, formId: action.formId, fields: new Map(), extraFieldProps: {} };
    case SearchActionType.updateFields:
      return {
        ...state,
        fields: new Map([...state.fields, ...Object.entries(action.fieldUpdates)]),
      };
    case SearchActionType.updateKeyword:
      return { ...state, keyword: action.keyword };
    case SearchActionType.setListView:
      return { ...state, viewType: action.viewType };
    case SearchActionType.setListSort:
      return { ...state, sortType: action.sortType };
    case SearchActionType.setExtraFieldProps:
      return { ...state, extraFieldProps: { ...state.extraFieldProps, ...action.extraFieldProps } };
    case SearchActionType.restore:
      return action.state;
    default:
      throw new Error(`Unknown search action: ${JSON.stringify(action satisfies never)}`);
  }
}
