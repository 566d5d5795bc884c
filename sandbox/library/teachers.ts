import type { ModeratorDetail, ModeratorSummary } from '../../src/core/model/records.ts';
import { COUNTRIES } from '../world/countries.ts';

export const NATIVE = 2;
export const PHILIPPINE = 1;

/** name | country | 0 man, 1 woman | age | year of the first lesson | rating | votes | hobbies | about me */
const TEXTS = `
Maria Santos | PH | 1 | 29 | 2018 | 4.9 | 412 | Baking, hiking | Hello, I am Maria. I taught at a primary school for four years. I love patient, funny lessons with many questions.
James Whitfield | GB | 0 | 41 | 2009 | 4.8 | 655 | Cycling, old maps | Hi, I am James from Leeds. I used to be a radio reporter. Bring me a story and we will make it sound great.
Jasmine Reyes | PH | 1 | 26 | 2020 | 4.9 | 287 | Singing, film | Hi there, I am Jasmine. Shy learners are my favourite ones. We start small and you will be surprised.
Olivia Brooks | US | 1 | 34 | 2014 | 4.9 | 498 | Gardening, jazz | Hello, I am Olivia from Portland. I help people to speak up at work. We practise until it feels easy.
Paolo Cruz | PH | 0 | 31 | 2016 | 4.7 | 376 | Basketball, chess | Hey, I am Paolo. I was an engineer before I became a teacher. I like clear rules and real examples.
Liam O'Connor | IE | 0 | 38 | 2011 | 4.8 | 341 | Surfing, guitar | Hello, I am Liam from Galway. I have taught in five countries. Mistakes are welcome in my lessons.
Angela Dizon | PH | 1 | 35 | 2013 | 4.8 | 520 | Reading, cooking | Good day, I am Angela. I prepare learners for exams and interviews. You will always know your next step.
Chloe Martin | AU | 1 | 30 | 2017 | 4.7 | 264 | Swimming, painting | Hi, I am Chloe from Perth. I teach children and people who feel like children. Expect pictures and games.
Miguel Torres | PH | 0 | 28 | 2019 | 4.8 | 233 | Photography, running | Hi, I am Miguel. I speak slowly and I listen well. Tell me about your day and we will build from there.
Thabo Nkosi | ZA | 0 | 36 | 2012 | 4.9 | 389 | Football, poetry | Hello, I am Thabo from Durban. I love debates with a smile. There is no wrong opinion, only a missing reason.
Grace Villanueva | PH | 1 | 33 | 2015 | 4.9 | 601 | Travel, yoga | Hello, I am Grace. I worked at an airline for six years. Travel English is my speciality.
Emily Fraser | CA | 1 | 45 | 2005 | 4.8 | 712 | Skiing, choir | Hi, I am Emily from Calgary. Pronunciation is my passion. Small changes make a big difference.
Rafael Lim | PH | 0 | 39 | 2010 | 4.6 | 455 | Board games, coffee | Hi, I am Rafael. I teach grammar without the word grammar. We talk, and the rules come by themselves.
Noah Bennett | US | 0 | 27 | 2021 | 4.7 | 148 | Climbing, podcasts | Hey, I am Noah from Denver. I studied languages myself, so I know how it feels. Let us keep it simple.`;

/** 1 available, 2 busy, 3 offline; the same at every start. */
const STATUSES = [1, 1, 1, 2, 1, 1, 3, 1, 1, 2, 1, 1, 3, 1];

export const TEACHERS: ModeratorDetail[] = TEXTS.trim()
  .split('\n')
  .map((line, at) => {
    const [name = '', country = '', gender, age, since, rating, votes, hobbies = '', about_me = ''] = line
      .split('|')
      .map((cell) => cell.trim());
    const home = COUNTRIES.find(({ code }) => code === country);
    const id = 501 + at;
    return {
      id,
      name,
      avatar: `/images/teachers/${id}.svg`,
      country,
      country_name: home?.name ?? '',
      country_emoji: home?.emoji ?? '',
      status: STATUSES[at] ?? 3,
      online_status: STATUSES[at] === 3 ? 0 : 1,
      original_type: country === 'PH' ? PHILIPPINE : NATIVE,
      rating_score: Number(rating),
      vote_count: Number(votes),
      gender: Number(gender),
      age: Number(age),
      hobbies,
      about_me,
      certificates: [{ url: `/images/certificates/${id}.svg` }],
      exp_jobs: [{ start_time: Number(since) }],
    };
  });

export const teacherById = (id: number) => TEACHERS.find((teacher) => teacher.id === id);

export const summaryOf = (teacher: ModeratorDetail): ModeratorSummary => ({
  id: teacher.id,
  name: teacher.name,
  avatar: teacher.avatar,
  country: teacher.country,
  status: teacher.status,
  online_status: teacher.online_status,
  original_type: teacher.original_type,
  rating_score: teacher.rating_score,
  vote_count: teacher.vote_count,
});
