export { ButtonWithMenu } from './ButtonWithMenu';
export { MembersButton } from './MembersButton';
export { MoreButton } from './MoreButton';
export { SubscribeButton } from './SubscribeButton';
