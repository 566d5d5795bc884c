export { AModal, type AModalProps } from './AModal';
