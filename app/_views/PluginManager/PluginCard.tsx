import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useSeen } from 'app/_helpers/hooks/useSeen';
import { useTranslate } from 'app/_translate';
import { DefaultPluginSettings } from 'app/plugins/PluginSettings/DefaultPluginSettings';
import { pluginTypeToPluginSettingsMaps } from 'app/plugins/PluginSettings/pluginTypeToPluginSettingsMaps';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { ManagedPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { type ReactNode, Suspense, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ActivePluginSwitch, DeletePluginIcon } from './pluginControls';

interface PluginCardProps {
  plugin: ManagedPlugin;
  /** Told when the settings form opens and closes. */
  onEditing: (isEditing: boolean) => void;
  /** The left side of the header. */
  summary: ReactNode;
  /** Stands in for the summary until the card is seen, and is as wide. */
  outline: ReactNode;
  /** Shown before the controls. */
  badge?: ReactNode;
  /** A type to send with every save. */
  type?: PluginType;
  children?: ReactNode;
}

/** The box of a plugin in the manager, with its controls and its settings form. */
export function PluginCard({ plugin, outline, children, ...details }: PluginCardProps) {
  const { ref, isSeen } = useSeen<HTMLElement>();
  return (
    <Card ref={ref} aria-label={plugin.label || plugin.type}>
      {isSeen ? (
        <PluginDetails plugin={plugin} {...details}>
          {children}
        </PluginDetails>
      ) : (
        <>
          <Header>
            <Summary>{outline}</Summary>
            <ControlsRoom />
          </Header>
          {children}
        </>
      )}
    </Card>
  );
}

function PluginDetails({
  plugin,
  onEditing,
  summary,
  badge,
  type,
  children,
}: Omit<PluginCardProps, 'outline'>) {
  const { id: pluginId, options, acl, active, label } = plugin;
  const [editMode, setEditMode] = useState(false);
  const showForm = (isShown: boolean) => {
    flushSync(() => {
      setEditMode(isShown);
      onEditing(isShown);
    });
  };
  const pencil = useRef<HTMLSpanElement>(null);
  const editor = useRef<HTMLDivElement>(null);
  const editLabel = useTranslate({ id: 'edit' });
  const PluginSettingsComponent =
    pluginTypeToPluginSettingsMaps[plugin.type] ?? DefaultPluginSettings;

  // The pencil and the form replace each other, so the focus has to move along.
  const open = () => {
    showForm(true);
    editor.current?.focus({ preventScroll: true });
  };
  const close = () => {
    showForm(false);
    pencil.current?.querySelector('button')?.focus();
  };

  return (
    <>
      <Header>
        <Summary>{summary}</Summary>
        <Controls>
          {badge}
          <DeletePluginIcon pluginId={pluginId} onDeleted={() => showForm(false)} />
          <PencilSlot ref={pencil}>
            {!editMode && <Icon icon={faPencil} title={editLabel} onClick={open} />}
          </PencilSlot>
          <ActivePluginSwitch {...{ active, pluginId }} />
        </Controls>
      </Header>
      {children}
      {editMode && (
        <Editor ref={editor} tabIndex={-1}>
          <FailureBoundary>
            <Suspense fallback={<Spinner isRelative size={32} />}>
              <PluginSettingsComponent
                {...{ pluginId, options, acl, active, label, type }}
                onCancel={close}
              />
            </Suspense>
          </FailureBoundary>
        </Editor>
      )}
    </>
  );
}

const Card = styled.article`
  margin-bottom: 0.5rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Header = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem 0.5rem;
`;

const Summary = styled.div`
  display: flex;
  flex: 1;
`;

const Controls = styled.div`
  display: flex;
  align-items: center;
  margin-left: auto;
  .input-wrapper {
    margin-left: 0.5rem;
  }
`;

/** As large as the controls, or a card would grow under a press when they are mounted. */
const ControlsRoom = styled(Controls)`
  width: 10.75rem;
  height: 2.5rem;
`;

/** Keeps its width while empty, or a double click on the pencil would hit the delete button. */
const PencilSlot = styled.span`
  width: 2.5rem;
`;

const Editor = styled.div`
  margin-top: 0.75rem;
  padding-top: 0.75rem;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  outline: none;
`;
