import { KeywordSearchListItemType } from '../query/PluginOptions';
import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** Whether the header's search icon opens the keyword search, and how its results are rendered. */
export function useKeywordSearchPlugin() {
  const { data, isPluginActive } = usePlugins({ type: PluginType.KeywordSearch });
  return {
    isActive: isPluginActive,
    listItemType: data[0]?.typeSpecificProps?.listItemType ?? KeywordSearchListItemType.minimal,
  };
}
