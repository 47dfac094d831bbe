export { useInterval } from './hooks/useInterval';
