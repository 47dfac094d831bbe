import { GridEditInputCell } from '@mui/x-data-grid';
import { DataGrid, type GridColumn } from 'app/_components/DataGrid/DataGrid';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { ListToolbar } from 'app/_components/ListToolbar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { clearCachedResponses } from 'app/sw/responseStore';
import { useUpdateLanguageValue } from 'app/vantor/hooks/settings/mutations/useUpdateLanguageValue';
import { useAvailableLanguages } from 'app/vantor/hooks/settings/query/useAvailableLanguages';
import { useDefaultLanguage } from 'app/vantor/hooks/settings/query/useDefaultLanguage';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useSendErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { styled, T6 } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { useMemo, useRef, useState } from 'react';
import { CreateNewLanguageButton } from './CreateNewLanguageButton';
import {
  findPhrases,
  languageColumns,
  languageIdOf,
  type PhraseRow,
  phraseRows,
} from './phraseRows';
import { type TypedText, useTypedText } from './useTypedText';

const DEFAULT_PAGE_SIZE = 100;

const column = { flex: 1, minWidth: 200 };
const fixedColumns: GridColumn<PhraseRow>[] = [
  { ...column, field: 'id', headerId: 'phrase_key' },
  { ...column, field: 'default', headerId: 'phrase_default' },
];

/** One row per phrase, with an editable column per language. */
function useCreateLanguageAdminColumns() {
  const { data: languages, ...languagesQuery } = useAvailableLanguages();
  const { data: defaults, ...defaultsQuery } = useDefaultLanguage();
  const isWaiting = languagesQuery.loading && !languages.length;
  const table = useMemo(() => {
    // Rows without their languages would jump when those arrive.
    const data = phraseRows(isWaiting ? {} : defaults, languages);
    const editable = languageColumns(data, languages).map(
      (language): GridColumn<PhraseRow> => ({
        ...column,
        ...language,
        editable: true,
        cellClassName: 'editable-cell',
        // A pause before the grid knows the text would hide it from the question before leaving.
        renderEditCell: (cell) => <GridEditInputCell {...cell} debounceMs={0} />,
      }),
    );
    return { data, columns: [...fixedColumns, ...editable] };
  }, [isWaiting, languages, defaults]);
  // One message stands for both.
  useShownFailure(languagesQuery.error);
  useShownFailure(defaultsQuery.error);
  return {
    ...table,
    loading: languagesQuery.loading || defaultsQuery.loading,
    error: languagesQuery.error ?? defaultsQuery.error,
    refetch: () => Promise.all([languagesQuery.refetch(), defaultsQuery.refetch()]),
  };
}

/** Saves a cell without holding up the next edit. `onFailure` gets a text that was not saved. */
function useSaveCell(onFailure: (typed: TypedText) => void) {
  const { updateLanguageValue } = useUpdateLanguageValue();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const errorText = useSendErrorText();
  /** What was typed last into each cell. A failed text that has been replaced is of no use. */
  const newest = useRef(new Map<string, TypedText>());
  const save = async (typed: TypedText) => {
    const { id, field, text } = typed;
    const cell = `${id} ${field}`;
    newest.current.set(cell, typed);
    try {
      await updateLanguageValue({ key: id, value: text, languageId: languageIdOf(field) });
      void clearCachedResponses();
      enqueueSnackbar(<Translate id="language_changes_saved" />);
    } catch (error) {
      markHandled(error);
      if (newest.current.get(cell) !== typed) return;
      enqueueError(errorText(error));
      onFailure(typed);
    }
  };
  return (changed: PhraseRow, shown: PhraseRow) => {
    const field = Object.keys(changed).find((key) => (changed[key] ?? '') !== (shown[key] ?? ''));
    if (field) void save({ id: shown.id, field, text: changed[field] ?? '' });
    return changed;
  };
}

/** Edits every text of the app, in each of the organisation's languages. */
export default function LanguageAdmin() {
  const { translate } = useTranslation();
  const title = translate('language_admin_title');
  const { loading, error, refetch, data, columns } = useCreateLanguageAdminColumns();
  const { grid, keptId = '', reopen, ...editing } = useTypedText(data);
  const [searchText, setSearchText] = useState(keptId);
  /** Since the last search. A changed phrase may no longer match it, but must not vanish. */
  const [editedIds, setEditedIds] = useState<string[]>([]);
  const rows = useMemo(
    () => findPhrases(data, searchText, editedIds),
    [data, searchText, editedIds],
  );
  const keepInView = (id: string) => setEditedIds((ids) => [...ids, id]);
  const saveCell = useSaveCell((typed) => {
    keepInView(typed.id);
    reopen(typed);
  });
  return (
    <Scroller>
      <title>{title}</title>
      <Header type="languages" label={title} fullScreen />
      <Content>
        <SearchRow>
          <DebouncedClearableInput
            padded={false}
            searchLabel={translate('filter_language')}
            value={searchText}
            onChange={(text) => {
              setSearchText(text);
              setEditedIds([]);
            }}
          />
          <CreateNewLanguageButton onCreated={refetch} />
        </SearchRow>
        <T6 as="p" style={{ margin: 0, fontStyle: 'italic' }}>
          <Translate id="language_admin_blurb" />
        </T6>
        {error ? (
          <LoadFailure error={error} onRetry={refetch} />
        ) : (
          <DataGrid
            apiRef={grid}
            {...editing}
            aria-label={title}
            autoHeight
            pagination
            disableRowSelectionOnClick
            disableColumnFilter
            rows={rows}
            columns={columns}
            loading={loading}
            pageSizeOptions={[DEFAULT_PAGE_SIZE]}
            initialState={{ pagination: { paginationModel: { pageSize: DEFAULT_PAGE_SIZE } } }}
            processRowUpdate={(changed, shown) => {
              keepInView(shown.id);
              return saveCell(changed, shown);
            }}
          />
        )}
      </Content>
    </Scroller>
  );
}

const Scroller = styled.div`
  height: 100%;
  overflow-y: auto;
  background: ${white};
`;

const Content = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1rem;
  padding: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const SearchRow = styled(ListToolbar)`
  margin: 0;
`;
