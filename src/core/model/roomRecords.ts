/** The 1-on-1 room of a lesson. */

export interface RoomModerator {
  id: number;
  name: string;
  avatar: string;
  country: string;
}

export interface RoomMember extends RoomModerator {
  restricted_talking: boolean;
  allow_camera: boolean;
}

export interface RoomRecord {
  id: string;
  topic_id: number;
  topic_title: string;
  topic_level: number;
  /** 2 marks the room of a booked lesson. */
  type: number;
  /** 1 while the lesson is under way. */
  status: number;
  /** Unix seconds. */
  end_at?: number;
  transcript_status?: number;
  /** Rises with every change of the members. */
  version: number;
  /** Absent until a teacher has been found. */
  moderator?: RoomModerator;
  members: RoomMember[];
}

export interface RoomCredential {
  token: string;
  channel: string;
  member_id: number;
  /** "user" speaks and is heard; any other role listens. */
  role: string;
}

export interface RoomReply {
  room: RoomRecord;
  /** The lesson's slides. */
  content?: { embed?: string };
  credential: RoomCredential;
}

/** The lesson that is ringing for the learner; `id` is the room's. */
export interface CallingOffer {
  id: string;
  topic_title: string;
  topic_image?: string;
  topic_level?: number;
  title?: string;
  body?: string;
  /** Seconds. */
  expired_in?: number;
  notification?: { body: string };
}
