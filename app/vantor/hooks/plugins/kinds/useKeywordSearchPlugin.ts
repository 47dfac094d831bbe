import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** How keyword search results are rendered. */
export const KeywordSearchListItemType = { classic: 'classic', minimal: 'minimal' } as const;
export type KeywordSearchListItemType = keyof typeof KeywordSearchListItemType;

/** Whether the header's search icon opens the keyword search, and how its results are rendered. */
export function useKeywordSearchPlugin() {
  const { data, isPluginActive } = usePlugins<{ listItemType: KeywordSearchListItemType }>({
    type: PluginType.KeywordSearch,
  });
  return {
    isActive: isPluginActive,
    listItemType: data[0]?.typeSpecificProps?.listItemType ?? KeywordSearchListItemType.minimal,
  };
}
