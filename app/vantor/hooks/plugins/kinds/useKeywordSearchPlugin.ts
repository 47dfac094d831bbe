import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** How the results of the keyword search are drawn. */
export const KeywordSearchListItemType = { classic: 'classic', minimal: 'minimal' } as const;
export type KeywordSearchListItemType = keyof typeof KeywordSearchListItemType;

/** Whether the header's search icon opens the keyword search, and how that draws its results. */
export function useKeywordSearchPlugin() {
  const { data, isPluginActive } = usePlugins<{ listItemType: KeywordSearchListItemType }>({
    type: PluginType.KeywordSearch,
  });
  return {
    isActive: isPluginActive,
    listItemType: data[0]?.typeSpecificProps?.listItemType ?? KeywordSearchListItemType.minimal,
  };
}
