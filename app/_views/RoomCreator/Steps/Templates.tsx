import { useStepCompleted } from 'app/_components/ActionWizard/ActionWizardContext';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Translate } from 'app/_translate';
import { useRoomTemplates } from 'app/vantor/hooks/rooms/query/useRoomTemplates';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useRoomCreatorContext } from '../RoomCreatorContext';
import { Blurb } from './layout';
import { TemplateItem } from './TemplateItem';

export function Templates({ step }: { step: number }) {
  useStepCompleted(step, Boolean(useRoomCreatorContext()?.selectedTemplate.name));
  return (
    <Column>
      <Blurb>
        <Translate id="select_a_room_template_to_get_started" />
      </Blurb>
      <FailureBoundary>
        <TemplateGrid />
      </FailureBoundary>
    </Column>
  );
}

function TemplateGrid() {
  const context = useRoomCreatorContext();
  const { data: templates, loading, error, refetch } = useRoomTemplates();

  if (loading) {
    return <Spinner isRelative size={40} text={<Translate id="loading_room_templates" />} />;
  }
  if (!templates) return <LoadFailure error={error} onRetry={refetch} />;
  return (
    <Grid>
      {templates.map((template) => (
        <TemplateItem
          key={template.name}
          template={template}
          isSelected={template.name === context?.selectedTemplate.name}
          onClick={() => context?.dispatch({ type: 'setSelectedTemplate', template })}
        />
      ))}
    </Grid>
  );
}

const Column = styled.div`
  padding: 0.5rem 0.25rem;
`;

const Grid = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fill, minmax(14rem, 1fr));
  gap: 0.5rem;
`;
