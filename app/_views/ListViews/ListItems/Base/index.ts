export { NoItemsInList } from 'app/_components/NoItemsInList';
export { Cover } from './Cover';
export { CoverIconType } from './CoverIconType';
export { CoverLabelBase } from './CoverLabelBase';
