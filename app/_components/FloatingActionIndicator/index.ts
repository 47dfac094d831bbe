export { FloatingActionIndicator } from './FloatingActionIndicator';
export {
  FloatingActionIndicatorContextProvider,
  useFloatingActionIndicatorContext,
} from './FloatingActionIndicatorContext';
