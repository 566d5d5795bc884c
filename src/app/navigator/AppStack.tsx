import { useIsAuthorized, useIsInReview } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';

import { pageLayout } from '../routes/pageFocus';
import { Stack, stackOptions, usePages } from '../routes/RouteStack';
import type { PageOptions } from '../routes/RouteTable';
import { workbench } from '../workbench';
import { guestRoutes, learnerRoutes, modalRoutes } from './rootRoutes';

/** These pages come up over the others, and a swipe back takes them the way they came. */
const rising: PageOptions = { animation: 'slide_from_bottom', animationMatchesGesture: true };

/** The root stack: one set of routes for learners, one for guests; no name is in both. */
export function AppStack() {
  const pages = usePages();
  const isAuthorized = useIsAuthorized();
  const isGlobal = useAppSelector((state) => state.USER.isGlobalIP) ?? false;
  const isInReview = useIsInReview();
  const guestStart = isGlobal && !isInReview ? 'Slide' : 'Splasher';
  return (
    <Stack.Navigator
      initialRouteName={isAuthorized ? 'Tabbar' : guestStart}
      screenOptions={stackOptions}
      screenLayout={pageLayout}
    >
      {isAuthorized ? pages(learnerRoutes) : pages(guestRoutes)}
      {isAuthorized && <Stack.Group screenOptions={rising}>{pages(modalRoutes)}</Stack.Group>}
      {workbench && (
        <Stack.Screen
          name="Workbench"
          component={workbench.Screen}
          // It too goes when a session begins or ends.
          navigationKey={String(isAuthorized)}
          options={{ headerShown: false }}
        />
      )}
      {workbench && isAuthorized && (
        <Stack.Screen name="RoomControlBar" component={workbench.RoomControlBar} options={{ headerShown: false }} />
      )}
    </Stack.Navigator>
  );
}
