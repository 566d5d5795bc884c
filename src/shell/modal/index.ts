export { AppModalHost } from './AppModalHost';
export { useModal } from './appModal';
