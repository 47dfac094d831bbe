import { escapeKeyword } from 'app/_helpers/searchEncoding';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useLoadedFormChoices } from 'app/vantor/hooks/forms/query/useFormChoices';
import { useSearchableFormsForUser } from 'app/vantor/hooks/forms/query/useSearchableFormsForUser';
import {
  type ChangeEvent,
  createContext,
  type ReactNode,
  useContext,
  useRef,
  useState,
} from 'react';
import { useSearchContextState } from '../SearchContext/SearchContext';
import {
  type FilterValue,
  SearchActionType,
  type SearchListView,
  type SearchSortType,
} from '../SearchContext/searchState';
import { FORM_KEY } from '../SearchContext/searchString';
import {
  ALL_FORMS,
  getConsideredForms,
  getFieldLabels,
  getFields,
  getFormOptions,
  hasAdditionalFilterOptions,
  noAdditionalFilters,
} from './searchForms';
import { useSearchUrl } from './useSearchUrl';

function useSearchView() {
  const { state, dispatch, searchValue: _, ...search } = useSearchContextState();
  const { translate } = useTranslation();
  const all = useLoadedFormChoices({ fetchPolicy: 'cache-first' });
  const {
    data: allowedForms = [],
    refresh: refreshForms,
    ...allowed
  } = useSearchableFormsForUser();
  const keywordInputRef = useRef<HTMLInputElement>(null);
  const [showMoreOptions, setShowMoreOptions] = useState(hasAdditionalFilterOptions(state.fields));

  useSearchUrl((next) => {
    dispatch({ type: SearchActionType.restore, state: next });
    if (hasAdditionalFilterOptions(next.fields)) setShowMoreOptions(true);
  });

  const forms = getConsideredForms(all.forms, allowedForms);
  const formId = Number.parseInt(String(state.formId), 10) || ALL_FORMS;
  const isConsidered = forms.some(({ id }) => id === formId);
  const { data: form, loading } = useForm({
    formId: isConsidered ? formId : null,
  });
  const fields = getFields(form, translate('search_disabled_users'));

  const onFormChange = (id: number) => dispatch({ type: SearchActionType.setFormId, formId: id });
  const onFieldChange = ({ name, value }: { name: string; value: FilterValue }) =>
    dispatch({ type: SearchActionType.updateFields, fieldUpdates: { [name]: value } });

  return {
    ...search,
    formOptions: getFormOptions(forms, translate('all')),
    refreshForms,
    formId,
    fields,
    areFieldsLoading: formId !== ALL_FORMS && (all.loading || allowed.loading || loading),
    fieldLabels: getFieldLabels(fields, translate),
    activeFields: state.fields,
    extraFieldProps: state.extraFieldProps,
    keyword: state.keyword,
    viewType: state.viewType,
    sortType: state.sortType,
    showMoreOptions,
    keywordInputRef,
    onFormChange,
    onFieldChange,
    onRemoveField: (name: string) =>
      name === FORM_KEY ? onFormChange(ALL_FORMS) : onFieldChange({ name, value: '' }),
    onKeywordChange: (text: string) =>
      dispatch({ type: SearchActionType.updateKeyword, keyword: escapeKeyword(text) }),
    onToggleListType: (viewType: SearchListView) =>
      dispatch({ type: SearchActionType.setListView, viewType }),
    onSortByClick: (sortType: SearchSortType) =>
      dispatch({ type: SearchActionType.setListSort, sortType }),
    onFocusKeywordInput: () => keywordInputRef.current?.focus(),
    onShowMoreOptions: ({ target: { checked } }: ChangeEvent<HTMLInputElement>) => {
      if (!checked) {
        dispatch({ type: SearchActionType.updateFields, fieldUpdates: noAdditionalFilters });
      }
      setShowMoreOptions(checked);
    },
  };
}

const SearchViewContext = createContext<ReturnType<typeof useSearchView> | null>(null);

/** Combines the search with the organisation's forms, for the screen's controls. */
export function SearchViewContextProvider({ children }: { children: ReactNode }) {
  return <SearchViewContext value={useSearchView()}>{children}</SearchViewContext>;
}

export function useSearchViewContextState() {
  const value = useContext(SearchViewContext);
  if (!value) throw new Error('The component must be enclosed in SearchViewContextProvider');
  return value;
}
