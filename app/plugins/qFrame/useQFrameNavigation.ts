import { history } from 'app/_helpers/history';
import { leadsToSignOut } from 'app/_helpers/inAppPath';
import { createPath } from 'react-router-dom';
import { QFrameAction, type QFrameHandler } from './QFrameAction';
import { useQFrame } from './useQFrame';

const changeUrl: QFrameHandler = ({ e }) => {
  const { url } = e.data;
  if (!url) return;
  const path = typeof url === 'object' ? createPath(url) : String(url);
  if (!leadsToSignOut(path)) return history.push(path);
};

const changeHash: QFrameHandler = ({ e }) => {
  const { value = null } = e.data;
  return value !== null && history.replace(`${history.location.pathname}#${value}`);
};

/** Lets an iframe navigate the app to a path or a location object, but not sign the member out. */
export const useQFrameChangeUrl = () => void useQFrame(QFrameAction.changeUrl, changeUrl);

/** Lets an iframe replace the URL's hash. The query is dropped. */
export const useQFrameChangeHash = () => void useQFrame(QFrameAction.changeHash, changeHash);
