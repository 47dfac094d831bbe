import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import type { useGroupPlugins } from 'app/vantor/hooks/groups/query/useGroupPlugins';
import { Glyph } from 'lib/components/Glyph';
import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled } from 'lib/styling';
import { CutLine, EntryCard } from '../GroupDialog/dialogParts';

type GroupPlugin = NonNullable<ReturnType<typeof useGroupPlugins>['data']>[number];

export function PluginItem({ plugin }: { plugin: GroupPlugin }) {
  const { id, type, value, label } = plugin;
  const name = label || value || type;
  return (
    <EntryCard
      picture={<PluginIcon plugin={plugin} />}
      lines={[
        <CutLine key="id">ID: {id}</CutLine>,
        <CutLine key="name" title={name}>
          {name}
        </CutLine>,
      ]}
    />
  );
}

/** The plugin's picture, or else its icon. */
function PluginIcon({ plugin: { iconUrl, iconName } }: { plugin: GroupPlugin }) {
  const src = useImageCrop({ src: iconUrl, size: 30, crop: true });
  const icon = useStoredIcon(iconName || 'faPlug', 'solid');
  return <Box>{src ? <Picture src={src} alt="" /> : icon && <Glyph icon={icon} />}</Box>;
}

const Box = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  height: 2.5rem;
  color: ${({ theme }) => theme.color.neutral[400]};
  font-size: 1.5rem;
`;

const Picture = styled.img`
  width: 100%;
  height: 100%;
  border-radius: 50%;
  object-fit: cover;
`;
