import { faPlug } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ManagedPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { PluginCard } from './PluginCard';
import { pluginTypeIconMap } from './pluginTypeIconMap';
import type { EditablePlugin } from './withSearchPlugin';

/** A plugin of any type but a menu link. */
export function RedesignPluginCard({ plugin, onEditing }: EditablePlugin<ManagedPlugin>) {
  const { translate } = useTranslation();
  const { id, type, label, description } = plugin;
  return (
    <PluginCard
      plugin={plugin}
      onEditing={(isEditing) => onEditing(plugin, isEditing)}
      outline={`ID: ${id}`}
      summary={
        <Identity>
          <TypeIcon icon={pluginTypeIconMap[type] ?? faPlug} />
          ID: &nbsp;{id}
        </Identity>
      }
    >
      <Row>
        <b>{translate('type_is')}</b>&nbsp;{type}
      </Row>
      <Row>
        <b>{translate('plugin_label_is')}</b>&nbsp;{label}
      </Row>
      <Row>
        <b>{translate('plugin_description_is')}</b>&nbsp; &nbsp;{description}
      </Row>
    </PluginCard>
  );
}

const Identity = styled(T6.withComponent('div'))`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  white-space: nowrap;
`;

const TypeIcon = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${brandTextColor('primary')};
`;

const Row = styled(T6.withComponent('p'))`
  margin: 0.375rem 0 0;
  font-weight: normal;
  overflow-wrap: anywhere;
  user-select: text;
`;
