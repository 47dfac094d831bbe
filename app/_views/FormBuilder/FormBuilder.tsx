import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useForm } from 'app/vantor/hooks/forms';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { FormBuilderContextProvider } from './FormBuilderContext/FormBuilderContext';
import { FormEditor } from './FormEditor/FormEditor';
import { FormPreview } from './FormPreview/FormPreview';

/** Where administrators edit the template of a folder's posts, beside its live preview. */
export default function FormBuilder() {
  const { formId = '' } = useRouteParams();
  const { data: form, loading, refetch } = useForm({ formId: Number.parseInt(formId, 10) });
  const history = useHistory();
  if (loading && !form) return <Spinner isRelative size={60} text="Loading form..." />;

  const goBack = (
    <Button
      secondary
      width="auto"
      leftIcon={faChevronLeft}
      text="Go back"
      onClick={() => history.push(routes.forms)}
    />
  );
  if (!form) {
    return (
      <Pane>
        {goBack}
        <LoadFailure labelId="form_not_loaded" onRetry={refetch} />
      </Pane>
    );
  }
  return (
    <FormBuilderContextProvider key={form.id} form={form}>
      <Panes>
        <Pane>
          {goBack}
          <FormEditor />
        </Pane>
        <Pane>
          <FormPreview />
        </Pane>
      </Panes>
    </FormBuilderContextProvider>
  );
}

const Panes = styled.div`
  display: grid;
  grid-template-columns: repeat(2, minmax(0, 1fr));
  height: 100%;
`;

const Pane = styled.div`
  box-sizing: border-box;
  padding: 1rem;
  overflow-y: auto;
`;
