export {
  ActionMenu,
  type ActionMenuItem,
  type ActionMenuProps,
} from './ActionMenu';
export { Menu } from './Menu';
