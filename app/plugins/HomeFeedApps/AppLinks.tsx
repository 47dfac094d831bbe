import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useAdjustedSvgIcon } from 'app/_components/Icon/useAdjustedSvgIcon';
import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';
import { useAllMenuLinks } from 'app/vantor/hooks/menu/query/useAllMenuLinks';
import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Link } from 'react-router-dom';
import { resolveLinks } from './appLinkEntries';
import { TileName, tileLayout } from './tile';

/** A tile for each entry that the member's menu has. The parent lays them out. */
export function AppLinks({ links }: { links: AppLinkEntry[] }) {
  const { menuLinksMap } = useAllMenuLinks().data;
  return resolveLinks(links, menuLinksMap).map((link) => <AppLink key={link.id} link={link} />);
}

function AppLink({ link: { href = '', iconUrl, svgIcon, value } }: { link: MenuItem }) {
  const icon = useAdjustedSvgIcon({ svgIcon });
  return (
    <Tile to={href}>
      <IconImageSvgPreview src={iconUrl} svgIcon={icon} size={152} />
      <TileName title={value}>{value}</TileName>
    </Tile>
  );
}

const Tile = styled(Link)`
  ${tileLayout}
  color: ${neutral(600)};
  text-decoration: none;

  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
  }
`;
