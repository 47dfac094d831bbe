import { faChevronLeft, faEye } from '@fortawesome/free-solid-svg-icons';
import { HiddenHeading } from 'app/_components/HiddenHeading';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useHistory } from 'app/_helpers/history';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { FormBuilderContextProvider } from './FormBuilderContext/FormBuilderContext';
import { FormEditor } from './FormEditor/FormEditor';
import { FormPreview } from './FormPreview/FormPreview';

/** Where administrators edit the template of a folder's posts, beside its live preview. */
export default function FormBuilder() {
  const { translate } = useTranslation();
  const params = useRouteParams();
  const formId = Number.parseInt(params.formId ?? '', 10);
  const { data: form, loading, error, refetch } = useForm({ formId, revalidate: true });
  if (form) return <EditorAndPreview key={form.id} form={form} />;
  if (loading) return <Spinner isRelative size={60} text={translate('form_loading')} />;
  return (
    <Pane>
      <BackButton />
      <LoadFailure error={error} labelId="form_not_loaded" onRetry={refetch} />
    </Pane>
  );
}

function BackButton() {
  const { translate } = useTranslation();
  const history = useHistory();
  return (
    <Button
      secondary
      width="auto"
      leftIcon={faChevronLeft}
      text={translate('go_back')}
      onClick={() => history.push(routes.forms)}
    />
  );
}

/** Two panes. A phone shows one at a time, and keeps the other as it is. */
function EditorAndPreview({ form }: { form: Form }) {
  const { isMobile } = useMobileDesktopMedia();
  const [isPreviewing, setIsPreviewing] = useState(false);
  return (
    <FormBuilderContextProvider form={form} keptAs={`form ${form.id}`}>
      <Screen>
        <title>{form.name}</title>
        <HiddenHeading>{form.name}</HiddenHeading>
        <TopRow>
          <BackButton />
          {isMobile && (
            <Action
              tertiary={!isPreviewing}
              rightIcon={faEye}
              text={<Translate id="form_preview" />}
              aria-pressed={isPreviewing}
              onClick={() => setIsPreviewing(!isPreviewing)}
            />
          )}
        </TopRow>
        <Panes>
          <Pane hidden={isMobile && isPreviewing}>
            <FormEditor />
          </Pane>
          <Pane hidden={isMobile && !isPreviewing}>
            <FormPreview />
          </Pane>
        </Panes>
      </Screen>
    </FormBuilderContextProvider>
  );
}

const Screen = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  background: ${neutral(50)};
`;

const TopRow = styled.div`
  display: flex;
  justify-content: space-between;
  padding: 0.5rem 1rem;
  border-bottom: 1px solid ${neutral(200)};
`;

const Panes = styled.div`
  display: flex;
  flex: 1;
  min-height: 0;
`;

const Pane = styled.div`
  flex: 1;
  box-sizing: border-box;
  min-width: 0;
  /* The floating buttons must not cover the end, also in two rows. */
  padding: 0.75rem 1rem 7rem;
  overflow-y: auto;

  &[hidden] {
    display: none;
  }
`;
