/**
 * The group rooms at the start. A line is: title | level | topic | minutes from now | the host, then the speakers |
 * listeners | whom to remind | what is special. Special are "no hands" (nobody can raise one) and, after a colon, the
 * password of a private room.
 */
export const ROOM_TEXTS = `
Coffee or tea? Defend your cup! | 2201 | | -7 | Mai, Putri, Somsak | Tuan, Khanh | |
A trip that went wrong | 2401 | 33 | -14 | Min-ji, Daniel | Aroon, Ayaka, Rosa | |
Robots at work: who is afraid? | 2801 | 74 | -21 | Yuki, Siti | | |
Job interview practice, small group | 2401 | 43 | -28 | Ngoc | | | :tavo
Songs that we are ashamed to love | 2201 | | 1200 | Putri | | Khanh |
Cooking for friends | 2401 | 23 | -3 | Camille, Amira | Ines, Hafiz, Siriporn, Bich Ngoc | |
Football night: the best goal ever | 2401 | | -11 | Omar, Trung Kien, Quoc Huy, Jae-won, Pavel | Gia Bao, Viet Hung, Tien Dat, Putra, Raka, Wichai, Van Toan, Phuoc Loc, Tan Phat | |
If you could live in any country for one year, with your family and without any worries about money, where would you go, and what would you miss? | 2801 | | -17 | Maximilian Alexander von Hohenstein, Sofia | Nils | |
Too many tourists | 3401 | 35 | -24 | Lucia, Chiara, Anneliese | | |
Bedtime stories: lie down and listen | 2201 | | -35 | Seo-yeon | Yuna, Eun-ji, Sakura | | no hands
Book club, chapter three | 3401 | | -41 | Mei, Minh Chau | | | :The White Rabbit
Chess, patience and other sports | 3401 | | -46 | Viktor, Farah | Jun | |
Beginners only: my family and me | 2001 | 51 | -52 | Dewi, Thao Vy | Ngoc Diep | |
Sleep: who steals yours? | 2401 | 83 | -58 | Thu Ha | Lan Huong | |
Two languages at one breakfast table | 2201 | | -63 | Kanya, My Linh, Hong Nhung | Aisyah | |
English for the lunch break | 2201 | | 12 | Kenji | | Haruto, Duy, Mai |
Pronunciation gym: this, that and the other thing | 2001 | | 120 | Bảo Châu | | |
Travelling alone | 2801 | 34 | 300 | Haruto | | Minh, Lucia, Bagus, Ploy |
Team meeting, dress rehearsal | 2801 | | 1500 | Quang Vinh | | | :meeting
Karaoke: joy or punishment? | 2801 | | 2700 | Xuan Mai | | Min-ji, Somsak |
Sunday slow talk | 2001 | | 4400 | Hoàng Long | | |
Do athletes earn too much? | 3001 | | 7000 | Arthit | | Omar |
Night shift: who else is awake? | 2401 | | 8700 | Nattapong | | |
Stand-up meetings without fear | 2401 | | 10 | Minh | | Quoc Huy, Tien Dat |
Football on Friday: the talk before the match | 2201 | | 1440 | Minh | | | :goal
A good job interview | 2401 | 43 | 4300 | Minh | | Linh |`;
