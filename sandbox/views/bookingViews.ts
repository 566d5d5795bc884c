import type { RegisteredTopic, ScheduleRegistration, TopicActionButton } from '../../src/core/model/records.ts';
import { topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { activeBookings, endOf, isCalling, roomOfBooking } from '../world/bookingState.ts';
import type { Booking, Learner } from '../world/learner.ts';
import { topicButtons } from './topicButtons.ts';
import { picture, sized } from './topicViews.ts';

const joinNow: TopicActionButton[] = [{ action: 'accept_calling', is_enable: true }];

export const registration = (booking: Booking): ScheduleRegistration => {
  const teacher = teacherById(booking.moderatorId);
  return {
    id: booking.id,
    start_at: booking.startAt,
    end_at: endOf(booking),
    moderator_name: teacher?.name ?? '',
    moderator_avatar: teacher?.avatar ?? '',
    ...(isCalling(booking) ? { room_id: roomOfBooking(booking), buttons: joinNow } : { buttons: [] }),
  };
};

export const registeredTopics = (learner: Learner): RegisteredTopic[] =>
  activeBookings(learner).flatMap((booking) => {
    const topic = topicById(booking.topicId);
    if (!topic) return [];
    const { id: schedule_id, ...lesson } = registration(booking);
    return {
      ...lesson,
      id: topic.id,
      topic_id: topic.id,
      hash_tag_id: topic.hashtagId,
      title: topic.title,
      topic_title: topic.title,
      thumb: sized('topics', topic.id),
      square_thumb: sized('topic-squares', topic.id),
      square_image: picture('topic-squares', topic.id),
      image: picture('topics', topic.id),
      type: topic.type as RegisteredTopic['type'],
      content: topic.about,
      talking_type: 1,
      schedule_id,
      moderator_id: booking.moderatorId,
      status: booking.status as RegisteredTopic['status'],
      dropdown_buttons: topicButtons(learner, topic),
    };
  });
