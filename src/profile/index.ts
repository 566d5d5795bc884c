export { DeleteModal } from './logout/DeleteModal';
export { LogoutModal } from './logout/LogoutModal';
export { useLogout } from './logout/useLogout';
