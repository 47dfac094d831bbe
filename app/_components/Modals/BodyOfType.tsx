import type { ComponentType } from 'react';
import type { ModalType } from './ModalType';
import { modalMap } from './modalMap';

interface BodyOfTypeProps {
  modalType: ModalType;
  bodyProps: object;
}

export default function BodyOfType({ modalType, bodyProps }: BodyOfTypeProps) {
  // `openModal` has type-checked the props against the modal type.
  const Body = modalMap()[modalType] as ComponentType<object> | undefined;
  return Body && <Body {...bodyProps} />;
}
