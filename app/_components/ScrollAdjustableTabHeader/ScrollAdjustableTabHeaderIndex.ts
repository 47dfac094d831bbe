export { ScrollAdjustableTabHeader } from './ScrollAdjustableTabHeader';
export { useScrollContext } from './ScrollContext';
export {
  ScrollAdjustableTabHeaderVisibilityContextProvider,
  useVisibilityContext,
} from './VisibilityContext';
