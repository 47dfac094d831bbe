export {
  ActionMenu,
  type ActionMenuItem,
  ActionMenuItemType,
  type ActionMenuProps,
} from './ActionMenu';
export { Menu } from './Menu';
