export { AppModalHost } from './AppModalHost';
export { type ModalPosition, useModal } from './appModal';
