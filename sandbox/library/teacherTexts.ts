/** name | country | 0 man, 1 woman | age | year of the first lesson | rating | votes | hobbies | about me */
export const TEACHER_TEXTS = `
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

/**
 * Has the same nine columns as `TEACHER_TEXTS`, and `read` in teachers.ts parses both. Ids follow
 * from the position, counting from 601: Patricia is 601, Edward 602. A new teacher therefore
 * belongs at the end, since a line put in between would shift the ids, pictures and certificates
 * of everybody after it. Blank lines inside the text would become nameless teachers, and a "|"
 * within a cell would push the later cells along. No statuses are passed for this list, so
 * everybody in it counts as offline.
 */
export const ON_LEAVE_TEXTS = `
Patricia Gomez | PH | 1 | 38 | 2011 | 4.9 | 611 | Orchids, karaoke | Hello, I am Patricia. I am home with our second baby. See you in spring, and keep talking!
Edward Collins | GB | 0 | 58 | 1994 | 4.9 | 1204 | Birds, long walks | Hello, I am Edward from York. I am walking from one end of Britain to the other. Ask me about it afterwards.
Kristine Flores | PH | 1 | 27 | 2019 | 4.8 | 205 | Badminton, comics | Hi, I am Kristine. I am finishing my master's degree. Wish me luck.
Fiona Gallagher | IE | 1 | 47 | 2004 | 4.8 | 690 | Fiddle, bees | Hello, I am Fiona from Cork. My bees need me until autumn.
Anthony Dela Rosa | PH | 0 | 33 | 2015 | 4.7 | 318 | Diving, guitars | Hey, I am Anthony. I repair boats this season. I will be back with new sea words.
Maximiliana Evangelista-Villafuerte | PH | 1 | 42 | 2008 | 4.9 | 777 | Choir, embroidery | Good day, I am Maxi. My name takes half of the first lesson.
Ryan Mitchell | CA | 0 | 36 | 2013 | 4.7 | 287 | Ice hockey, soup | Hi, I am Ryan from Halifax. I coach a children's team this winter.
Joy Manalo | PH | 1 | 25 | 2021 | 4.8 | 131 | Dancing, stickers | Hi, I am Joy, and I try to be. I am on a tour with my dance group.
Lerato Mokoena | ZA | 1 | 39 | 2010 | 4.9 | 442 | Gospel, marathons | Hello, I am Lerato from Soweto. I am training for my tenth marathon.
Carlo Ocampo | PH | 0 | 29 | 2018 | 4.6 | 190 | Drones, mangoes | Hi, I am Carlo. It is harvest time on our farm. Mangoes first, grammar later.
Margaret Doyle | US | 1 | 63 | 1988 | 4.9 | 1530 | Quilts, detective stories | Hello dear, I am Margaret from Vermont. I have become a grandmother again.
Dennis Pascual | PH | 0 | 40 | 2009 | 4.7 | 388 | Motorbikes, barbecue | Hey, I am Dennis. I ride around Luzon for charity.
Zoe Papadakis | AU | 1 | 31 | 2016 | 4.8 | 226 | Pottery, feta | Hi, I am Zoe from Melbourne. I am learning Greek, at last. Now I know how you feel.
Rowena Salazar | PH | 1 | 45 | 2006 | 4.9 | 812 | Gardening, scrabble | Hello, I am Rowena. I write a book with everything that my learners have taught me.
George Adeyemi | GB | 0 | 34 | 2014 | 4.8 | 305 | Football, physics | Hello, I am George from Leeds. I teach at a summer camp for young scientists.
Cherry Lopez | PH | 1 | 28 | 2019 | 4.7 | 174 | Baking, puzzles | Hi, I am Cherry. I have opened a small bakery. It needs me at four in the morning.
Callum Reid | GB | 0 | 44 | 2007 | 4.8 | 520 | Whisky, kilts | Hello, I am Callum from Inverness. If you understand me, you understand everybody.
Alma Fernandez | PH | 1 | 52 | 2001 | 4.9 | 930 | Church choir, tea | Good day, I am Alma. I take care of my mother for a while.
Tyler Brooks | US | 0 | 30 | 2017 | 4.6 | 163 | Skateboards, jazz | Hey, I am Tyler from Oakland. I broke my arm. Do not ask how.
Noemi Garcia | PH | 1 | 32 | 2016 | 4.8 | 266 | Languages, noodles | Hi, I am Noemi. I spend three months in Hue to learn your language.
Isabel Ramos | PH | 1 | 35 | 2013 | 4.8 | 350 | Theatre, turtles | Hello, I am Isabel. I count turtles for a research project.
Brian Walsh | IE | 0 | 49 | 2003 | 4.1 | 95 | Darts, politics | Hi, I am Brian. I talk a lot. Stop me when you can.
Grant Holloway | AU | 0 | 55 | 1999 | 4.2 | 140 | Cricket, opinions | Hello, I am Grant. I believe in long explanations.
Vince Tolentino | PH | 0 | 26 | 2022 | 4.0 | 48 | Energy drinks, racing | Hi, I am Vince. I speak fast. Very fast.`;
