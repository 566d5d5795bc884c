import { lazyView } from '@/ui/lazyView';

const bare = { headerShown: false };

/**
 * For development builds. `isDevelopment` would do but for one thing: only a condition that stands here in full keeps
 * what is imported below out of released builds.
 */
export const workbench =
  process.env.EXPO_PUBLIC_WORKBENCH === '1'
    ? {
        Screen: lazyView(() => import('./Workbench')),

        /** The older controls of a lesson, over the lesson that goes on. */
        RoomControlBar: lazyView(() => import('@/unreached/room/demo/RoomControlBarPage')),

        /** Pages for the tab of topics that nothing in the app leads to. */
        dailyRoutes: {
          DailyOldTabScreen: { screen: lazyView(() => import('@/unreached/daily/older/DailyMain')) },
          GlobalAfterScheduleTopicView: {
            screen: lazyView(() => import('@/unreached/newlearner/home/GlobalAfterScheduleTopicView')),
            options: { title: '' },
          },
          DailyOldAllDiffLevelTopic: {
            screen: lazyView(() => import('@/unreached/daily/older/DailyAllDiffLevelTopic')),
          },
        },

        /** The home and its parts, which no tab shows. */
        learnerRoutes: {
          HomeScreen: {
            screen: lazyView(() => import('@/unreached/roadmap/home/HomeScreen')),
            options: { ...bare, title: 'Home' },
          },
          ListLevelRoadmapScreen: {
            screen: lazyView(() => import('@/unreached/roadmap/home/road/ListLevelRoadmapScreen')),
            options: { ...bare, title: 'Levels' },
          },
          RoadmapLevelCard: { screen: lazyView(() => import('@/unreached/roadmap/workbench/LevelCards')) },
          ChildListRoomHistoryScreen: {
            screen: lazyView(() => import('@/unreached/profile/history/ChildListRoomHistoryScreen')),
            options: { ...bare, title: 'History' },
          },
          BlockTutorialComponent: { screen: lazyView(() => import('@/unreached/roadmap/workbench/TutorialPage')) },
        },

        /** Goes where the browser's address leads. Phones have none. */
        async followAddress(): Promise<void> {
          if (!globalThis.location?.pathname.startsWith('/workbench')) return;
          const { openWorkbench } = await import('./openWorkbench');
          await openWorkbench();
        },
      }
    : undefined;
