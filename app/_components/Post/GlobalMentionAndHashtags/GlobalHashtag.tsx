import { history } from 'app/_helpers/history';
import { PostMode, usePostContextState } from '../PostContext';
import { Chip, Chips } from './Chips';

/** A post's hashtags. Read-only for now. */
export function GlobalHashtag() {
  const { mode, saved } = usePostContextState();
  const tags = saved?.content?.tags;
  if (mode !== PostMode.view || !tags?.length) return null;
  return (
    <Chips labelId="hashtags">
      {tags.map((tag) => (
        <Chip key={tag} type="button" onClick={() => history.push(`/search?q=#${tag}`)}>
          # {tag}
        </Chip>
      ))}
    </Chips>
  );
}
