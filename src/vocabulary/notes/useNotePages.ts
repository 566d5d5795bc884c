import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { NotePages } from './NotePages';

/** The learner's notes, for as long as their page stands. */
export function useNotePages(): NotePages {
  const [pages] = useState(() => new NotePages());
  useEffect(() => pages.open(), [pages]);
  const navigation = useNavigation();
  // As a tab the page stays: without this, notes that could not be had once would be missing for good.
  useEffect(
    () => navigation.addListener('focus', () => void (pages.state.get().failed === 'first' && pages.reload())),
    [navigation, pages],
  );
  return pages;
}
