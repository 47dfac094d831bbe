import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';

interface Searchable {
  type: string;
  label?: string | null;
  options?: unknown;
}

function matchText({ type, label, options }: Searchable) {
  const { title, pluginUniqueId }: Record<string, unknown> = Object(options);
  if (type === PluginType.MenuLink) return `${label ?? ''} ${title ?? ''}`;
  return type === 'Legacy' ? String(pluginUniqueId ?? '') : type;
}

/** Links match by their label and title, all other plugins by their type. */
export const filterPlugins = <Plugin extends Searchable>(plugins: Plugin[], word: string) =>
  plugins.filter((plugin) => matchText(plugin).toLowerCase().includes(word.toLowerCase()));
