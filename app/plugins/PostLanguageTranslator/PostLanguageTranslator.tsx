import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { PluginBoundary } from '../PluginBoundary';
import { useAppliesToPost } from '../postScope/useAppliesToPost';

const PostLanguageTranslatorContent = lazyOptional(() => import('./PostLanguageTranslatorContent'));

/** The language menu above a post, if a translator plugin covers it. */
export function PostLanguageTranslator() {
  if (!useAppliesToPost(PluginType.PostLanguageTranslator)) return null;
  return (
    <PluginBoundary>
      <PostLanguageTranslatorContent />
    </PluginBoundary>
  );
}
