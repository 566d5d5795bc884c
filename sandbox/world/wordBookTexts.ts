/** Words that Minh has met outside his lessons: word | his own translation. Newest first. */
export const OWN_WORDS = `
touch base | liên lạc nhanh để cập nhật tình hình
to be on the same page | hiểu giống nhau, cùng quan điểm
overtime | làm thêm giờ
hit the nail on the head | nói trúng vấn đề
stand-up meeting | cuộc họp nhanh buổi sáng (họp đứng)
offside | việt vị
I could eat a horse | đói ngấu nghiến
workaround | cách giải quyết tạm thời
to look forward to something | mong chờ điều gì. Sau "to" là động từ thêm -ing!
drip coffee | cà phê phin
Long time no see! | Lâu quá không gặp!
extra time | hiệp phụ
to call it a day | kết thúc công việc trong ngày`;

/** What he knew before he kept a word book: these rows stand nowhere else. */
export const KNOWN_BEFORE = `
good morning | chào buổi sáng
engineer | kỹ sư
football | bóng đá
See you tomorrow! | Hẹn gặp lại ngày mai!
How much is it? | Cái này bao nhiêu tiền?`;

/** What teachers wrote in the chat of a lesson, beside sentences on its topic. */
export const CORRECTIONS = `
Say "I have lived here for three years", not "since three years".
"Advice" has no plural: a piece of advice.
You can also say: "I am afraid I don't agree."
"I look forward to hearing from you" is perfect at the end of an e-mail.
People are "bored". Films are "boring".
Try it once more, slowly: com-for-ta-ble. Three syllables are enough: "comf-ta-ble".
"He suggested going by train", not "suggested to go".
Much more natural: "It depends on the weather."
Three ways to ask for a moment to think:
- That is a good question.
- Let me see …
- I have never thought about that before.
"Actually" means "in fact", not "now".
"I have been to Hue twice." When exactly doesn't matter, so no "was".
Not "very delicious": "really delicious", or simply "delicious".
"Fun" is what you have, "funny" is who makes you laugh.
"I'm used to it" = tôi quen rồi
"Fewer cars, less traffic."
You asked "How do you call this?" Better: "What do you call this?"`;

/** Minh's own remarks, newest first. */
export const OWN_NOTES = `
Ask for more time to answer: "Could you give me a second?"
Interview on Thursday. Tell the story about the broken lift: what happened, what I did, what came of it.
make a decision, make a mistake, make coffee
do homework, do the dishes, do me a favour
th: tongue between the teeth! think, three, thirty-three, Thursday
Podcast that Duy recommended: ten minutes every morning, first without reading along.
"used to" + verb: I used to play football every day.
"be used to" + -ing: I am used to getting up early.
Small talk for the lift: weather, weekend, coffee. Not: salary, age, "Why are you not married?"
I always forget the -s: he works, she needs, it depends.
My goal until summer: one meeting in English without looking at my notes.
Don't translate. Say it simpler.
in the morning, on Monday, at six o'clock, at the weekend
How my manager ends every call: "Let's circle back to that." = nobody will ever talk about it again`;
