export { ButtonWithMenu } from './ButtonWithMenu';
export { MoreButton } from './MoreButton';
