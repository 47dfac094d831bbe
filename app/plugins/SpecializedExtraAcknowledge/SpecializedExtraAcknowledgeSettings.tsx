/*
 * Settings form that chooses which posts the plugin covers. All posts are preselected while no
 * scope is stored.
 */
import { PluginPostScope } from 'app/vantor/hooks/plugins/query/pluginForPost';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { PostScopeFields } from '../postScope/PostScopeFields';

export default withUpdatePluginSettingsWrapper(() => (
  <FadingColumn>
    <PostScopeFields defaultScope={PluginPostScope.allPosts} />
  </FadingColumn>
));
