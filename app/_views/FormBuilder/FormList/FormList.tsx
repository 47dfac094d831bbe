import { faPersonDigging } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useForms } from 'app/vantor/hooks/forms/query/useForms';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Spinner';
import { styled, T3 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useState } from 'react';
import { CreateNewFormButton } from './CreateNewFormButton';
import { FormCard } from './FormCard';
import { filterForms } from './filterForms';

/** The administrators' list of forms, from which they are edited, copied and deleted. */
export default function FormList() {
  const { translate } = useTranslation();
  const { data: forms, loading, error, refetch } = useForms({ showVisibleOnly: true });
  const [searchText, setSearchText] = useState('');
  if (loading && !forms.length) return <Spinner size={60} text={translate('loading_forms')} />;

  const filteredForms = filterForms({ searchText, forms });
  const searchLabel = translate('search_for_form');
  return (
    <Page>
      <title>{translate('form_list')}</title>
      <Column>
        <SpreadRow>
          <Heading>
            <Glyph icon={faPersonDigging} />
            {translate('form_list')}
          </Heading>
          {!error && <CreateNewFormButton forms={filteredForms} />}
        </SpreadRow>
        {error ? (
          <LoadFailure onRetry={refetch} />
        ) : (
          <>
            <Input
              padded
              aria-label={searchLabel}
              placeholder={searchLabel}
              value={searchText}
              onChange={({ target }) => setSearchText(target.value)}
            />
            {filteredForms.map((form) => (
              <FormCard key={form.id} form={form} />
            ))}
            {filteredForms.length === 0 && <NoItemsInList />}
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

const Column = styled.div`
  margin: 0 auto;
  padding: 1rem 0;
  width: 37.5rem;
  max-width: calc(100vw - 1rem);
`;

const Heading = styled(T3.withComponent('h1'))`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  margin: 0;
  color: ${neutral(700)};
`;
