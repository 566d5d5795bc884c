import { StyleSheet, View } from 'react-native';

import { useAppLevel } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { CourseCard } from './CourseCard';
import type { CourseSection } from './sectionsOf';
import { placesOf } from './shelvesOf';

/** A level comes in numbered steps, as "Starter 1" and "Starter 2". They share a section. */
const withoutNumber = (name = ''): string => name.replaceAll(/\d+/g, '').trim();

function Heading({ kind, level }: CourseSection) {
  const name = withoutNumber(useAppLevel(level)?.name);
  const title = kind === 'ongoing' ? ({ tx: 'courses.studing' } as const) : { text: name };
  return (
    <View style={styles.heading}>
      <I18Text {...title} role="heading" size="md" weight="medium" style={styles.name} />
      {kind === 'own' && (
        <View style={styles.badge}>
          <I18Text tx="courses.yourlevel" size="xxs" weight="medium" color={INK.orange} />
        </View>
      )}
    </View>
  );
}

/** So many places the card with a bar takes, where there are as many. */
const LONGEST = 2;

interface CourseShelfProps {
  sections: readonly CourseSection[];
  /** How many cards have room side by side. */
  columns: number;
}

/** Sections side by side, each as wide as its cards. */
export const CourseShelf = ({ sections, columns }: CourseShelfProps) => (
  <View style={styles.shelf}>
    {sections.map((section) => {
      const { kind, level, courses } = section;
      const places = placesOf(section, columns);
      const cardWidth = (100 * (kind === 'ongoing' ? Math.min(LONGEST, columns) : 1)) / places;
      return (
        <View key={level} style={{ width: `${(100 * places) / columns}%` }}>
          <Heading {...section} />
          <View style={styles.cards}>
            {courses.map((course) => (
              <View key={course.id} style={[styles.place, { width: `${cardWidth}%` }]}>
                <CourseCard course={course} kind={kind} />
              </View>
            ))}
          </View>
          {kind === 'ongoing' && <View style={styles.line} />}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  shelf: { flexDirection: 'row', paddingTop: 16, paddingHorizontal: SPACE.gridEdge },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28, paddingHorizontal: SPACE.gridCell },
  name: { flexShrink: 1 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLOR.primary[500],
  },
  cards: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap' },
  place: { padding: SPACE.gridCell },
  line: { height: 1, marginTop: 24, marginHorizontal: SPACE.gridCell, backgroundColor: COLOR.gray[300] },
});
