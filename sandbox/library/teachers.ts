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
Noah Bennett | US | 0 | 27 | 2021 | 4.7 | 148 | Climbing, podcasts | Hey, I am Noah from Denver. I studied languages myself, so I know how it feels. Let us keep it simple.
Carla Mendoza | PH | 1 | 24 | 2022 | 4.8 | 96 | Drawing, street food | Hi, I am Carla. I am the youngest of six, so I learned early to speak up. I will help you to do the same.
Hannah Clarke | GB | 1 | 29 | 2018 | 4.8 | 251 | Theatre, baking bread | Hello, I am Hannah from Bristol. I act in a small theatre at weekends. We play scenes until the words feel like yours.
Jose Ramirez | PH | 0 | 44 | 2006 | 4.9 | 834 | Fishing, old songs | Good day, I am Jose. I have taught for longer than some of my learners have lived. Take your time with me.
Daniel Osei | US | 0 | 33 | 2015 | 4.8 | 317 | Drums, science fiction | Hey, I am Daniel from Atlanta. I worked as a nurse for five years. Ask me anything about the body, or about drums.
Liza Bautista | PH | 1 | 30 | 2017 | 4.7 | 342 | Volleyball, plants | Hello, I am Liza. I have forty plants and I talk to all of them. Beginners are welcome, plants as well.
Aoife Brennan | IE | 1 | 26 | 2021 | 4.7 | 118 | Sea swimming, folk music | Hi, I am Aoife. You say it "Ee-fa", and that is our first lesson. I love accents, and yours is a good one.
Marco Aquino | PH | 0 | 27 | 2020 | 4.6 | 175 | Video games, cooking | Hi, I am Marco. I was a game tester. Every lesson has levels, and there is always a bonus round.
Jack Thompson | AU | 0 | 51 | 2001 | 4.9 | 902 | Sailing, crosswords | Hello, I am Jack from Hobart. I taught sailors, judges and one prime minister. Nobody learned it in a day.
Bea Navarro | PH | 1 | 37 | 2012 | 4.9 | 488 | Writing, cats | Hello, I am Bea. I used to write the news for the radio. We will cut your sentences until they shine.
Naledi Dlamini | ZA | 1 | 32 | 2016 | 4.8 | 274 | Dancing, astronomy | Hi, I am Naledi from Cape Town. I studied the stars and ended up with people. Curious questions are my favourite ones.
Ramon Castillo | PH | 0 | 35 | 2014 | 4.7 | 409 | Cycling, history | Hi, I am Ramon. I guide visitors through Manila on Sundays. Tell me about your town, and I will pack my bag.
Sophie Tremblay | CA | 1 | 40 | 2010 | 4.8 | 533 | Knitting, hockey | Hello, I am Sophie from Montreal. English is my second language, too. I know which hills are steep.`;

/** 1 available, 2 busy, 3 offline; the same at every start. */
const STATUSES = [1, 1, 1, 2, 1, 1, 3, 1, 1, 2, 1, 1, 3, 1, 1, 1, 3, 1, 2, 1, 1, 2, 3, 3, 1, 3];
/** How many certificates each teacher shows, in turn. */
const CERTIFICATES = [3, 1, 2, 4, 0];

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
      certificates: Array.from({ length: CERTIFICATES[at % CERTIFICATES.length] ?? 1 }, (_, number) => ({
        url: `/images/certificates/${id}-${number}.svg`,
      })),
      // Two of three have introduced themselves in a video.
      ...(at % 3 < 2 && { intro_video: `/pages/video?v=${id}` }),
      exp_jobs: [{ start_time: Number(since) }],
    };
  });

export const teacherById = (id: number) => TEACHERS.find((teacher) => teacher.id === id);

/** Those whom the learners of this world have met so far. */
const KNOWN_TEACHERS = 14;
export const knownTeacher = (index: number) => 501 + (index % KNOWN_TEACHERS);

export const summaryOf = (teacher: ModeratorDetail): ModeratorSummary => ({
  id: teacher.id,
  name: teacher.name,
  avatar: teacher.avatar,
  country: teacher.country,
  status: teacher.status,
  online_status: teacher.online_status,
  original_type: teacher.original_type,
  intro_video: teacher.intro_video,
  rating_score: teacher.rating_score,
  vote_count: teacher.vote_count,
});
