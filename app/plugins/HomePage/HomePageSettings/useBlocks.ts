import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import type {
  HomePageBlock,
  HomePageBlockProps,
} from 'app/vantor/hooks/plugins/query/HomePageOptions';

/** The working copy's blocks. Changes apply to the latest list, since uploads finish late. */
export function useBlocks() {
  const { options, updateOptions } = usePluginSettings<'HomePage'>();
  const updateBlocks = (update: (latest: HomePageBlock[]) => HomePageBlock[]) =>
    updateOptions((latest) => ({ ...latest, content: update(latest.content ?? []) }));

  const updateProps = (id: string, changesOf: (latest: HomePageBlockProps) => HomePageBlockProps) =>
    updateBlocks((blocks) =>
      blocks.map((block) =>
        block.id === id
          ? { ...block, props: { ...block.props, ...changesOf(block.props ?? {}) } }
          : block,
      ),
    );
  return { blocks: options.content ?? [], updateBlocks, updateProps };
}
