import { history } from 'app/_helpers/history';
import { searchUrl } from 'app/navigation/HeaderNav/searchUrl';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { Chip, Chips } from './Chips';
import { GlobalHashtagAddEditMode } from './GlobalHashtagAddEditMode';

/** A post's hashtags. Chips in view mode, otherwise a picker. */
export function GlobalHashtag() {
  const { mode, saved } = usePostContextState();
  if (mode !== PostMode.view) return <GlobalHashtagAddEditMode />;
  const tags = saved?.content?.tags;
  if (!tags?.length) return null;
  return (
    <Chips labelId="hashtags">
      {tags.map((tag) => (
        <Hashtag key={tag} tag={tag} />
      ))}
    </Chips>
  );
}

const Hashtag = ({ tag }: { tag: string }) => (
  <Chip type="button" onClick={() => history.push(searchUrl(`#${tag}`))}>
    # {tag}
  </Chip>
);
