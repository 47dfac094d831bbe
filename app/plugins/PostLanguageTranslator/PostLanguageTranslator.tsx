import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { styled } from 'lib/styling';
import { PluginBoundary } from '../PluginBoundary';
import { useAppliesToPost } from '../postScope/useAppliesToPost';

const PostLanguageTranslatorContent = lazyOptional(() => import('./PostLanguageTranslatorContent'));

/** The language menu above a post, if a translator plugin covers it. */
export function PostLanguageTranslator() {
  if (!useAppliesToPost(PluginType.PostLanguageTranslator)) return null;
  return (
    <PluginBoundary standIn={<Place />}>
      <PostLanguageTranslatorContent />
    </PluginBoundary>
  );
}

/** As high as the menu, so that the post stays where it is when that arrives. */
const Place = styled.div`
  height: 4.8125rem;
`;
