import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { loadString, saveString, StorageKey } from '@/platform/storage';

import { effects } from './middleware';

/** Where the learner is, for what stands outside the screens. */
export const navigationSlice = createSlice({
  name: 'NavigationState',
  initialState: () => ({ current: '', workflow: loadString(StorageKey.USER_WORKFLOW) }),
  reducers: {
    updateCurrentRoute(state, { payload }: PayloadAction<string>) {
      state.current = payload;
    },
    updateUserWorkFlow(state, { payload }: PayloadAction<string>) {
      state.workflow = payload;
    },
  },
});

export const { updateCurrentRoute, updateUserWorkFlow } = navigationSlice.actions;

effects.startListening({
  actionCreator: updateUserWorkFlow,
  effect: ({ payload }) => saveString(StorageKey.USER_WORKFLOW, payload),
});
