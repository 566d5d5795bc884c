/*
 * Draws a white rounded card with a numbered title above its children. It passes the index on and
 * counts nothing itself, so whoever lays out the cards must keep the numbers consecutive.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

import { StepTitle } from '../sale/StepTitle';

interface StepCardProps {
  /** From 1. */
  index: number;
  title: string;
  children: ReactNode;
}

/** One question of the page. */
export const StepCard = ({ index, title, children }: StepCardProps) => (
  <View style={styles.card}>
    <StepTitle step={index} text={title} weight="medium" fill={COLOR.gray[200]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 16, padding: 16, backgroundColor: COLOR.white },
});
