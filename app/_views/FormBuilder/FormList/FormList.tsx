/*
 * Loads the forms, filters them by the search text and shows a card for each match. The search
 * text is the only state kept here; the matches are worked out anew on each render. A load error
 * replaces the search field and the cards, and the create button goes with them.
 */
import { faPersonDigging } from '@fortawesome/free-solid-svg-icons';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledMainContainer } from 'app/_views/StyledMainContainer';
import { useForms } from 'app/vantor/hooks/forms/query/useForms';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { CreateNewFormButton } from './CreateNewFormButton';
import { FormCard } from './FormCard';
import { filterForms } from './filterForms';

/** The administrators' list of forms, from which they are edited, copied and deleted. */
export default function FormList() {
  const { translate } = useTranslation();
  const { data: forms, loading, error, refetch } = useForms({ showVisibleOnly: true });
  const [searchText, setSearchText] = useState('');
  // The spinner takes the whole page only while there are no forms to show. During a later load
  // the list stays, and the search field keeps its text and focus.
  if (loading && !forms.length) return <Spinner size={60} text={translate('loading_forms')} />;

  // Filters by name, id or type: "TASK" finds a form of type task, and "12" also finds the one
  // with id 112.
  const filteredForms = filterForms({ searchText, forms });
  return (
    <Page>
      <Column>
        <SpreadRow>
          <ScreenHeading icon={faPersonDigging} text={translate('form_list')} />
          {!error && <CreateNewFormButton forms={filteredForms} />}
        </SpreadRow>
        {error ? (
          <LoadFailure error={error} onRetry={refetch} />
        ) : (
          <>
            <ClearableInput
              searchLabel={translate('search_for_form')}
              value={searchText}
              onInputChange={setSearchText}
            />
            {filteredForms.map((form) => (
              <FormCard key={form.id} form={form} />
            ))}
            {filteredForms.length === 0 && <NoItemsInList labelId="no_results_found" />}
          </>
        )}
      </Column>
    </Page>
  );
}

const Page = styled.div`
  height: 100%;
  overflow-y: auto;
`;

/**
 * At least as tall as the page, and grows with its cards. Its overflow stays visible, so that Page
 * does the scrolling.
 */
const Column = styled(StyledMainContainer)`
  width: 37.5rem;
  height: auto;
  min-height: 100%;
  overflow: visible;
`;
