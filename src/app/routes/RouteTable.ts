import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export interface RouteDefinition {
  screen: ComponentType;
  options?: NativeStackNavigationOptions;
}

/** The pages of a stack. One that is missing here fails the type check. */
export type RouteTable<Routes> = Record<keyof Routes, RouteDefinition>;
