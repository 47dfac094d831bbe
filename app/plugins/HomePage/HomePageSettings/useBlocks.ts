import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import type {
  HomePageBlock,
  HomePageBlockProps,
} from 'app/vantor/hooks/plugins/query/HomePageOptions';

/** The working copy's blocks. Changes apply to the latest list, since uploads finish late. */
export function useBlocks() {
  const { options, updateOptions, fillInOptions } = usePluginSettings<'HomePage'>();
  const updateBlocks = (
    update: (latest: HomePageBlock[]) => HomePageBlock[],
    change = updateOptions,
  ) => change((latest) => ({ ...latest, content: update(latest.content ?? []) }));

  const updateProps = (
    id: string,
    changesOf: (latest: HomePageBlockProps) => HomePageBlockProps,
    change = updateOptions,
  ) =>
    updateBlocks(
      (blocks) =>
        blocks.map((block) =>
          block.id === id
            ? { ...block, props: { ...block.props, ...changesOf(block.props ?? {}) } }
            : block,
        ),
      change,
    );
  /** For what the form works out by itself, which nobody is asked about on leaving. */
  const fillInProps = (id: string, props: HomePageBlockProps) =>
    updateProps(id, () => props, fillInOptions);
  return { blocks: options.content ?? [], updateBlocks, updateProps, fillInProps };
}
