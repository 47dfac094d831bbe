/*
 * Chooses what the search screen shows from the state of the plugin query: the plugin's text,
 * nothing, or an icon.
 */
import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { Blurb } from '../Blurb';

/** The organisation's own text for the search screen. A search icon if it has none. */
export function SearchBlurb() {
  const { loading, data } = usePlugins({ type: PluginType.SearchBlurb });
  const [plugin] = data;
  // Tested before `loading`, so a text that is already there stays visible if the query loads
  // again.
  if (plugin) return <Blurb options={plugin.typeSpecificProps} />;
  // Keeps the icon from flashing up before a text arrives.
  if (loading) return null;
  return (
    <Badge>
      <Glyph icon={faSearch} />
    </Badge>
  );
}

/**
 * The icon's colour is worked out against `neutral[100]`, so another background has to be changed
 * in both places.
 */
const Badge = styled.div`
  display: grid;
  place-items: center;
  width: 5rem;
  height: 5rem;
  margin: auto;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme: { color } }) => readableOn(color.neutral[100], color.primary)};
  font-size: 1.25rem;
`;
