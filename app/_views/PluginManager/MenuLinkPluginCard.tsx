import {
  faArrowUpRightFromSquare,
  faClockRotateLeft,
  faKey,
} from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { history } from 'app/_helpers/history';
import { getOpenedUrl } from 'app/_helpers/pluginLinkUtils';
import { Translate, useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { signOnInWindow } from 'app/navigation/PluginView/useOpenOutside';
import type { MenuLinkOptions } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { MenuLinkPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { Glyph } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { styled, T5 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { PluginCard } from './PluginCard';
import type { EditablePlugin } from './withSearchPlugin';

export function MenuLinkPluginCard({ plugin, onEditing }: EditablePlugin<MenuLinkPlugin>) {
  const { options, label, isLegacy } = plugin;
  const legacyLabel = useTranslate({ id: 'legacy_plugin' });
  if (!options) return null;

  const derivedSvgIcon = options.svgIcon ?? (options.iconName ? { name: options.iconName } : null);
  return (
    <PluginCard
      plugin={plugin}
      onEditing={(isEditing) => onEditing(plugin, isEditing)}
      type={isLegacy ? PluginType.MenuLink : undefined}
      badge={isLegacy && <Icon icon={faClockRotateLeft} title={legacyLabel} />}
      outline={
        <Outline>
          {label} {options.url}
        </Outline>
      }
      summary={
        <Identity>
          <IconImageSvgPreview src={options.iconUrl} size={72} svgIcon={derivedSvgIcon} />
          <Texts>
            <Label>{label}</Label>
            {options.url && <LinkRow options={options} />}
          </Texts>
        </Identity>
      }
    />
  );
}

/** Shows the link's URL without the session keys, and opens it with them. */
function LinkRow({ options }: { options: Partial<MenuLinkOptions> }) {
  const { data: user } = useUser();
  const { enqueueError } = useErrorSnackbar();
  const signOnLabel = useTranslate({ id: 'plugin_uses_sign_on' });
  const link = { ...options, baseUrl: options.url ?? '', user, history };
  const shownUrl = getOpenedUrl({ ...link, sendSession: false, includeSessionKey: false });
  if (!shownUrl) return null;

  const handleOnLinkClick = async () => {
    const url = getOpenedUrl(link);
    if (!options.isSSOLink) return openExternalLink(url);
    const isOpen = await signOnInWindow(url, options.submitType).catch(() => false);
    if (!isOpen) enqueueError(<Translate id="plugin_link_access_notice" />);
  };
  return (
    <LinkButton type="button" onClick={handleOnLinkClick}>
      <Glyph icon={faArrowUpRightFromSquare} />
      {options.isSSOLink && (
        <span role="img" title={signOnLabel}>
          <Glyph icon={faKey} />
        </span>
      )}
      <Url>{shownUrl}</Url>
    </LinkButton>
  );
}

const Identity = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.75rem;
`;

/** A fixed base width, so that a long URL is cut instead of pushing the controls down. */
const Texts = styled.div`
  flex: 1 1 auto;
  width: 13rem;
`;

/** As large as the icon and the texts. */
const Outline = styled(Texts)`
  width: 16rem;
  min-height: 2.5rem;
  overflow-wrap: anywhere;
`;

const Label = styled(T5.withComponent('div'))`
  overflow-wrap: anywhere;
`;

const LinkButton = styled.button`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  max-width: 100%;
  min-height: 1.5rem;
  padding: 0;
  border: 0;
  background: none;
  color: ${brandTextColor('primary')};
  font: inherit;
  font-size: 0.875rem;
  cursor: pointer;
  &:hover {
    text-decoration: underline;
  }
`;

const Url = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
