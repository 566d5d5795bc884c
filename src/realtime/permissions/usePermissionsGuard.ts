import { permissionGuard } from '../services';
import type { PermissionChecks } from './types';

export const usePermissionsGuard = (): PermissionChecks => permissionGuard;
