import { Bare } from '../http/reply.ts';
import { buildRouter } from '../http/routes.ts';
import type { Routes } from '../http/routes.ts';
import { updateManifest } from '../http/updateManifest.ts';
import { roomRoutes } from '../rooms/roomRoutes.ts';
import { authRoutes, phoneRoutes } from './auth.ts';
import { bookingRoutes } from './bookings.ts';
import { chatRoutes } from './chats.ts';
import { communityMemberRoutes } from './communityMembers.ts';
import { communityRoomRoutes } from './communityRooms.ts';
import { configurationRoutes } from './configurations.ts';
import { friendRoutes } from './friends.ts';
import { historyRoutes } from './histories.ts';
import { identityRoutes } from './identity.ts';
import { noteRoutes } from './notes.ts';
import { notificationRoutes } from './notifications.ts';
import { passwordRoutes } from './passwords.ts';
import { paymentRoutes } from './payments.ts';
import { pushRoutes } from './push.ts';
import { quizRoutes } from './quizzes.ts';
import { regionRoutes } from './region.ts';
import { reportRoutes } from './reports.ts';
import { roadmapRoutes } from './roadmaps.ts';
import { groupSlideRoutes, slideRoutes } from './slides.ts';
import { teacherRoutes } from './teachers.ts';
import { topicRoutes } from './topics.ts';
import { translation } from './translate.ts';
import { uiBlockRoutes } from './uiBlocks.ts';
import { guestUploadRoutes, uploadRoutes } from './uploads.ts';
import { userRoutes } from './users.ts';
import { vocabularyRoutes } from './vocabulary.ts';

/** Addresses that stand in for services beside the API. */
const otherServices = (appDir: string): Routes => ({
  'GET /translate_a/single': (call) => new Bare(translation(call)),
  'GET /api/manifest': () => updateManifest(appDir),
});

/** The first list serves everybody, the second only who has signed in. */
export const apiRouter = (appDir: string) =>
  buildRouter(
    [
      authRoutes,
      passwordRoutes,
      identityRoutes,
      configurationRoutes,
      regionRoutes,
      guestUploadRoutes,
      groupSlideRoutes,
      otherServices(appDir),
    ],
    [
      phoneRoutes,
      userRoutes,
      noteRoutes,
      pushRoutes,
      notificationRoutes,
      uiBlockRoutes,
      topicRoutes,
      slideRoutes,
      teacherRoutes,
      roadmapRoutes,
      bookingRoutes,
      roomRoutes,
      historyRoutes,
      quizRoutes,
      vocabularyRoutes,
      friendRoutes,
      chatRoutes,
      communityRoomRoutes,
      communityMemberRoutes,
      paymentRoutes,
      reportRoutes,
      uploadRoutes,
    ],
  );
