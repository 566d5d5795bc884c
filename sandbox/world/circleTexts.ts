/**
 * Whom one learner (Minh) knows. A line is: name | country | level | woman or man | since or asked how long ago | what
 * is special | bio. The level "-" is told to nobody. Special are "online" and "faceless" (no picture).
 */
export const FRIENDS = `
Phuong Anh Nguyen Hoang Bao Thu | VN | 2401 | w | 3d | online | My mother could not choose a name, so she took them all.
Duy | VN | -2 | m | 5d | online faceless | Here since Monday. Be kind.
Ploy | TH | 0 | w | 9d | | Dentist in Chiang Mai. Open your mouth and speak!
Haruto | JP | - | m | 12d | online | Trains, ramen and more trains.
Ánh Tuyết | VN | 2201 | w | 15d | | Bán hoa ở Đà Lạt. I sell flowers, and I name them in English.
Bagus | ID | 2801 | m | 18d | online | Surf teacher in the morning, English learner at night.
Seo-yeon | KR | 3001 | w | 22d | | I edit films. I watch everything twice, the second time without subtitles.
Quoc Huy | VN | 2401 | m | 25d | online | Backend engineer. Ask me about queues, in code or at the coffee shop.
Amira | MY | 2201 | w | 30d | online | Two kids, one bakery, zero free time.
Viktor | UA | 3401 | m | 34d | | Chess coach. I lose to ten-year-olds in two languages.
Thanh Truc | VN | 2001 | w | 38d | | 
Lucia | ES | 2801 | w | 41d | online | I moved to Saigon for three months. That was four years ago.
Nattapong | TH | 2401 | m | 47d | faceless | Night shift at the airport. The best time for a lesson is 5 a.m.
Gia Bao | VN | 2201 | m | 52d | online | High school. My sister says that I talk too much already.
Mei | TW | 3601 | w | 58d | | Interpreter. I am here for the company.
Anton | PL | 2401 | m | 63d | | Truck driver. I have practised in nineteen countries.
Đức Anh | VN | 2801 | m | 70d | online | Bác sĩ thú y. Vet, mostly for cats with strong opinions.
Dewi | ID | 2001 | w | 76d | | First English word this year: hello. Second: again?
Camille | FR | 2601 | w | 85d | online | Pastry chef in Hanoi. My English has butter in it.
Trung Kien | VN | 2401 | m | 90d | | Football every Sunday. Minh owes me two goals.
Farah | MY | 3201 | w | 101d | | Lawyer. I object, politely.
Hong Nhung | VN | 2201 | w | 118d | online | Retired, and busier than ever.`;

/**
 * Those who wait for Minh's answer: each friendship made from a line runs from that person to Minh
 * with the state "asked". Cells are split at every bar and read by place, so a bio can hold no
 * bar, and an empty cell needs its bars to keep the later ones in place. Positions go on after the
 * 22 friends: the first line here is position 22, a woman, and gets 1200 + 44 = 1244. One more
 * friend above would move every id in this table by two. The country VN selects the Vietnamese
 * flow, any other the global one.
 */
export const ASKING = `
Bich Ngoc | VN | 2201 | w | 25m | | I saw you in "Coffee or tea?" and I am on the coffee side.
Wichai | TH | -2 | m | 2h | faceless | 
Sakura | JP | 2401 | w | 3h | | Kindergarten teacher. I know all the animal sounds in English.
Hoàng Long | VN | 0 | m | 1d | | Lái xe công nghệ. I drive, I talk, I learn.
Rosa | PT | - | w | 1d | | Looking for somebody who also forgets the third-person s.
Xuan Mai | VN | 2401 | w | 2d | | Accountant by day, karaoke by night.
Jae-won | KR | 2801 | m | 3d | | I build keyboards. Loud ones.
Putra | ID | 2201 | m | 4d | | 
Thuy Tien | VN | 3001 | w | 5d | | Air traffic control. Say again?
Maximilian Alexander von Hohenstein | DE | 2801 | m | 6d | | Max is fine.
Kim Ngan | VN | 2201 | w | 8d | | My first year at the bank. Everybody speaks English but me.
Somchai | TH | 2401 | m | 9d | | Boxer. I am gentle in conversations.
Aisyah | MY | 2601 | w | 11d | | Librarian who likes noise.
Van Toan | VN | 2001 | m | 13d | faceless | 
Yuna | KR | 2401 | w | 16d | | Make-up artist. I want to understand my customers' jokes.
Hai Dang | VN | 2201 | m | 19d | | Lighthouse, says my name. Sailor, says my passport.
Ines | BR | 2801 | w | 23d | | Dance teacher in Da Nang.
Tien Dat | VN | 2401 | m | 28d | | Engineer, too. Which editor do you use?
Kanya | TH | 2201 | w | 33d | | 
Minh Chau | VN | 3401 | w | 39d | | Doctoral student. My topic is rice, my problem is articles.
Omar | EG | 2401 | m | 46d | | Tour guide between two worlds.
Thao Vy | VN | 2001 | w | 54d | | Twelve lessons old.`;

/**
 * Those whom Minh has asked: here the friendship runs from Minh to the person, also as "asked".
 * Only "-" hides a level; "0" and "-2" are read as numbers and shown. The first line is position
 * 44, so 44 % 5 = 4 allows up to four lessons, while the next, position 45, gets none. Reordering
 * lines therefore changes lessons as well as ids. Names should differ from those of all other
 * learners, because circleTalks matches a conversation to the first learner with exactly that
 * name.
 */
export const ASKED = `
Kenji | JP | 2801 | m | 4h | | Architect of very small houses.
Thu Ha | VN | 2401 | w | 1d | | We had the same teacher last Friday.
Lan Huong | VN | 0 | w | 2d | faceless | 
Nils | SE | -2 | m | 3d | | New in Hoi An.
Sofia | IT | - | w | 4d | | I talk with my hands. Lessons need a camera.
Quang Vinh | VN | 2201 | m | 5d | | Goalkeeper and baker.
Arthit | TH | 2401 | m | 7d | | 
Bảo Châu | VN | 2801 | w | 8d | | Thiết kế đồ chơi. I design toys and test them all.
Eun-ji | KR | 2401 | w | 10d | | Nurse. Let us practise pain from one to ten.
Raka | ID | 2201 | m | 12d | | 
Phuoc Loc | VN | 2601 | m | 14d | | My noodle shop has an English menu now. With mistakes.
Anneliese | AT | 3001 | w | 17d | | Mountains, mostly upwards.
My Linh | VN | 2401 | w | 20d | | No, not the singer.
Hafiz | MY | 2201 | m | 24d | | Radio host who wants a second language to be loud in.
Ngoc Diep | VN | 2001 | w | 29d | | 
Pavel | CZ | 2401 | m | 33d | | I repair violins.
Khanh Vy | VN | 2801 | w | 37d | | Travel vlogger without a camera.
Siriporn | TH | 2201 | w | 42d | | Silk, three looms and one apprentice.
Viet Hung | VN | 2401 | m | 48d | | Cycling to work, 14 kilometres, one podcast.
Chiara | IT | 2801 | w | 55d | | I correct menus for fun.
Tan Phat | VN | 2201 | m | 62d | | 
Jun | CN | 3201 | m | 71d | | Go player, slow thinker, fast talker.`;

/**
 * What Minh and his friends wrote to each other last. A line is: friend | how long ago | the friend, then in turns.
 * Whom it leaves out he has not written to.
 */
export const LAST_WORDS = `
Phuong Anh Nguyen Hoang Bao Thu | 14m | Did you do the quiz already? | Not yet, only half of it | Question four is mean. You have been warned!
Duy | 50m | Hello, how do I book a lesson? | Press a topic that you like, then "Book"
Haruto | 2h | I was on the fastest train of my life today | How fast? | 
Bagus | 5h | The waves are perfect. Come to Bali!
Siti | 7h | My class wants to talk with a real engineer | Me? In English? | Who else?
Ánh Tuyết | 1d | What is "hoa giấy" in English? | Bougainvillea | I will never be able to say that
Quoc Huy | 1d | Lunch tomorrow? English only, the first one to speak Vietnamese pays | Deal
Ploy | 2d | Have you brushed your teeth? | Yes, doctor
Khanh | 3d | First exam passed!!! | Congratulations! | I said "actually" eleven times
Seo-yeon | 4d | I found a film for you. No subtitles!
Amira | 5d | My son corrected my pronunciation today. He is five
Viktor | 6d | Your move | I am still thinking
Lucia | 8d | How do you say "sobremesa" in English? | What does it mean? | Sitting at the table for hours after the meal | There is no word. We have to invent it
Nattapong | 11d | Good morning from gate 14
Gia Bao | 12d | Are you older than my teacher? | Ouch
Anton | 15d | Greetings from Lyon. It rains | Greetings from Hanoi. It rains
Đức Anh | 19d | A cat bit me in the middle of a lesson | In English? | Fluently
Dewi | 24d | Hello! | Hello Dewi! | Again?
Camille | 31d | The croissants are ready | On my way
Trung Kien | 36d | Sunday, 7 a.m., bring your boots | My boots are ready. I am not
Farah | 44d | Is it "in the weekend" or "at the weekend"? | I say "on" | Objection!
Hong Nhung | 60d | My grandson has shown me how to write to you. Hello, Minh!`;
