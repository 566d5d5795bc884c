/*
 * Translates the short English texts of the service into Vietnamese and Thai. When the module
 * loads, each row of TEXTS becomes a record in PHRASES. Its English cell is the key, and where it
 * holds a {}, the parts around that also serve as a pattern for texts with a name or a number in
 * them. phraseIn goes through the records from top to bottom and answers with the first that fits,
 * or with the text itself if none does. It changes nothing in the table, so calls do not affect
 * each other.
 */
import type { Language } from '../http/languageOf.ts';

/**
 * What the service says in a few words, and in which words it does so in Vietnam and Thailand. A {} stands for a name, a
 * number or an amount.
 */
const TEXTS = `
Parent | Phụ huynh | ผู้ปกครอง
Primary school | Học sinh tiểu học | นักเรียนประถม
Secondary school | Học sinh THCS | นักเรียนมัธยมต้น
High school | Học sinh THPT | นักเรียนมัธยมปลาย
Student | Sinh viên | นักศึกษา
Worker | Người đi làm | คนทำงาน
Other | Khác | อื่น ๆ

My job | Công việc | งานของฉัน
Greet guests, answer the phone, understand what to do | Đón khách, nghe điện thoại, hiểu việc cần làm | ต้อนรับแขก รับโทรศัพท์ เข้าใจว่าต้องทำอะไร
Meetings, mails and phone calls | Họp, viết email và gọi điện | ประชุม อีเมล และโทรศัพท์
My career | Sự nghiệp | อาชีพของฉัน
Lead, present and persuade | Dẫn dắt, thuyết trình và thuyết phục | นำทีม นำเสนอ และโน้มน้าวใจ
Travel | Du lịch | ท่องเที่ยว
Find your way anywhere | Đi đâu cũng tìm được đường | ไปที่ไหนก็ไม่หลงทาง
Talk with people instead of pointing at things | Trò chuyện thay vì chỉ tay | พูดคุยกับผู้คนแทนการชี้นิ้ว
Making friends | Kết bạn | หาเพื่อนใหม่
Say who you are and ask back | Giới thiệu bản thân và hỏi lại | แนะนำตัวและถามกลับ
Easy talk with people from everywhere | Trò chuyện thoải mái với bạn bè khắp nơi | คุยสบาย ๆ กับผู้คนจากทุกที่
Real conversations | Trò chuyện thật sự | บทสนทนาจริง
Jokes, opinions and everything between the lines | Chuyện đùa, quan điểm và cả những điều ẩn ý | มุกตลก ความคิดเห็น และความหมายที่ซ่อนอยู่
My children | Con của tôi | ลูกของฉัน
Learn together with your family | Học cùng cả gia đình | เรียนไปพร้อมกับครอบครัว
Help with homework and read aloud | Giúp con làm bài tập và đọc truyện | ช่วยลูกทำการบ้านและอ่านให้ฟัง
Just for fun | Học cho vui | เรียนเพื่อความสนุก
Songs, games and easy stories | Bài hát, trò chơi và truyện dễ đọc | เพลง เกม และเรื่องง่าย ๆ
Films, songs and games | Phim, bài hát và trò chơi | หนัง เพลง และเกม
An exam | Thi cử | การสอบ
Speak with confidence when it counts | Nói tự tin vào lúc quan trọng | พูดอย่างมั่นใจในเวลาสำคัญ
The last points are the hardest | Những điểm cuối cùng là khó nhất | คะแนนท้าย ๆ ยากที่สุด
Life abroad | Sống ở nước ngoài | ใช้ชีวิตในต่างประเทศ
Study, rent and laugh in another country | Học tập, thuê nhà và vui cười ở một đất nước khác | เรียน เช่าบ้าน และหัวเราะในอีกประเทศ

Please log in. | Vui lòng đăng nhập. | กรุณาเข้าสู่ระบบ
Your session has ended. Please log in again. | Phiên đăng nhập đã hết hạn. Vui lòng đăng nhập lại. | เซสชันของคุณหมดอายุแล้ว กรุณาเข้าสู่ระบบอีกครั้ง
Something went wrong. Please try again later. | Đã có lỗi xảy ra. Vui lòng thử lại sau. | เกิดข้อผิดพลาด กรุณาลองใหม่ภายหลัง
The service is not available right now. | Dịch vụ hiện không hoạt động. | ขณะนี้ระบบไม่พร้อมให้บริการ
This phone number is not valid. | Số điện thoại này không hợp lệ. | หมายเลขโทรศัพท์นี้ไม่ถูกต้อง
This e-mail address is not valid. | Địa chỉ email này không hợp lệ. | อีเมลนี้ไม่ถูกต้อง
This e-mail address belongs to another account. | Địa chỉ email này thuộc về một tài khoản khác. | อีเมลนี้เป็นของบัญชีอื่น
This account already exists. Please log in. | Tài khoản này đã tồn tại. Vui lòng đăng nhập. | มีบัญชีนี้อยู่แล้ว กรุณาเข้าสู่ระบบ
There is no account with these details. | Không có tài khoản nào với thông tin này. | ไม่พบบัญชีที่มีข้อมูลนี้
This phone number belongs to an account without a password. | Tài khoản của số điện thoại này chưa có mật khẩu. | บัญชีของหมายเลขนี้ยังไม่มีรหัสผ่าน
The phone number, e-mail address or password is not right. | Số điện thoại, email hoặc mật khẩu chưa đúng. | หมายเลขโทรศัพท์ อีเมล หรือรหัสผ่านไม่ถูกต้อง
The password must have 8 to 45 characters. | Mật khẩu phải có từ 8 đến 45 ký tự. | รหัสผ่านต้องมี 8 ถึง 45 ตัวอักษร
The current password is not right. | Mật khẩu hiện tại chưa đúng. | รหัสผ่านปัจจุบันไม่ถูกต้อง
This code is not right. | Mã này chưa đúng. | รหัสนี้ไม่ถูกต้อง
This code is too old. Please ask for a new one. | Mã này đã hết hạn. Vui lòng lấy mã mới. | รหัสนี้หมดอายุแล้ว กรุณาขอรหัสใหม่
This request has ended. Please start again. | Yêu cầu này đã hết hạn. Vui lòng bắt đầu lại. | คำขอนี้หมดอายุแล้ว กรุณาเริ่มใหม่
Your password has been changed. | Mật khẩu của bạn đã được đổi. | เปลี่ยนรหัสผ่านแล้ว
Your password has been changed. Please log in. | Mật khẩu của bạn đã được đổi. Vui lòng đăng nhập. | เปลี่ยนรหัสผ่านแล้ว กรุณาเข้าสู่ระบบ
Your profile has been updated. | Hồ sơ của bạn đã được cập nhật. | อัปเดตโปรไฟล์แล้ว
Your settings have been saved. | Cài đặt của bạn đã được lưu. | บันทึกการตั้งค่าแล้ว
Please choose a picture. | Vui lòng chọn một bức ảnh. | กรุณาเลือกรูปภาพ
Only pictures can be sent. | Chỉ có thể gửi hình ảnh. | ส่งได้เฉพาะรูปภาพ
The file is too large. | Tệp này quá lớn. | ไฟล์ใหญ่เกินไป

Your lesson is booked. | Buổi học của bạn đã được đặt. | จองคาบเรียนแล้ว
We will contact you to confirm your lesson. | Chúng tôi sẽ liên hệ để xác nhận buổi học của bạn. | เราจะติดต่อคุณเพื่อยืนยันคาบเรียน
You have another lesson at this time. | Bạn đã có một buổi học khác vào giờ này. | คุณมีคาบเรียนอื่นในเวลานี้
The teacher is not free at this time. Please choose another one. | Giáo viên bận vào giờ này. Vui lòng chọn giờ khác. | ครูไม่ว่างในเวลานี้ กรุณาเลือกเวลาอื่น
This lesson comes after one that you have booked for later. | Buổi này học sau một buổi mà bạn đã đặt muộn hơn. | คาบนี้ต้องเรียนหลังคาบที่คุณจองไว้ในเวลาที่ช้ากว่า
This lesson comes before one that you have booked for earlier. | Buổi này học trước một buổi mà bạn đã đặt sớm hơn. | คาบนี้ต้องเรียนก่อนคาบที่คุณจองไว้ในเวลาที่เร็วกว่า
You have no sessions left with native teachers. | Bạn đã hết buổi học với giáo viên bản ngữ. | คุณไม่มีคาบเรียนกับครูเจ้าของภาษาเหลือแล้ว
You have no sessions left with Philippine teachers. | Bạn đã hết buổi học với giáo viên Philippines. | คุณไม่มีคาบเรียนกับครูฟิลิปปินส์เหลือแล้ว
{} is not free right now. Please choose another teacher. | {} hiện đang bận. Vui lòng chọn giáo viên khác. | ตอนนี้ {} ไม่ว่าง กรุณาเลือกครูคนอื่น
Your lesson is cancelled. The session is back in your account. | Buổi học đã được hủy. Bạn được hoàn lại buổi học. | ยกเลิกคาบเรียนแล้ว และคืนคาบเรียนให้คุณแล้ว
Your lesson is cancelled, and with it 1 later lesson of its course. All sessions are back in your account. | Buổi học đã được hủy cùng 1 buổi học sau đó của khóa học. Bạn được hoàn lại tất cả các buổi học. | ยกเลิกคาบเรียนแล้ว พร้อมกับอีก 1 คาบถัดไปของคอร์ส และคืนคาบเรียนทั้งหมดให้คุณแล้ว
Your lesson is cancelled, and with it {} later lessons of its course. All sessions are back in your account. | Buổi học đã được hủy cùng {} buổi học sau đó của khóa học. Bạn được hoàn lại tất cả các buổi học. | ยกเลิกคาบเรียนแล้ว พร้อมกับอีก {} คาบถัดไปของคอร์ส และคืนคาบเรียนทั้งหมดให้คุณแล้ว
Your lesson is cancelled, and with it 1 later lesson of its course. Its own session was not given back. | Buổi học đã được hủy cùng 1 buổi học sau đó của khóa học. Riêng buổi học này không được hoàn lại. | ยกเลิกคาบเรียนแล้ว พร้อมกับอีก 1 คาบถัดไปของคอร์ส แต่ไม่ได้คืนคาบเรียนนี้
Your lesson is cancelled, and with it {} later lessons of its course. Its own session was not given back. | Buổi học đã được hủy cùng {} buổi học sau đó của khóa học. Riêng buổi học này không được hoàn lại. | ยกเลิกคาบเรียนแล้ว พร้อมกับอีก {} คาบถัดไปของคอร์ส แต่ไม่ได้คืนคาบเรียนนี้
Your lesson is cancelled. The session was not given back. | Buổi học đã được hủy. Buổi học này không được hoàn lại. | ยกเลิกคาบเรียนแล้ว แต่ไม่ได้คืนคาบเรียนนี้
This booking does not exist any more. | Lịch học này không còn nữa. | ไม่มีการจองนี้แล้ว
This lesson has already started. | Buổi học này đã bắt đầu. | คาบเรียนนี้เริ่มแล้ว
This lesson is no longer available. | Buổi học này không còn nữa. | คาบเรียนนี้ไม่มีแล้ว
You are already in a lesson. Please leave it first. | Bạn đang trong một buổi học. Vui lòng rời buổi học đó trước. | คุณกำลังเรียนอยู่ กรุณาออกจากคาบนั้นก่อน
You are in a group room. Please leave it first. | Bạn đang trong một phòng nhóm. Vui lòng rời phòng đó trước. | คุณอยู่ในห้องกลุ่ม กรุณาออกจากห้องก่อน
We are calling your teacher. | Chúng tôi đang gọi giáo viên của bạn. | เรากำลังเรียกครูของคุณ
You have left the room. | Bạn đã rời phòng. | คุณออกจากห้องแล้ว
Added to your favourite teachers. | Đã thêm vào giáo viên yêu thích. | เพิ่มในครูคนโปรดแล้ว
Removed from your favourite teachers. | Đã xóa khỏi giáo viên yêu thích. | นำออกจากครูคนโปรดแล้ว
You will not meet this teacher again. | Bạn sẽ không gặp lại giáo viên này. | คุณจะไม่พบครูคนนี้อีก
You can meet this teacher again. | Bạn có thể gặp lại giáo viên này. | คุณพบครูคนนี้ได้อีกครั้ง

Please choose one to five stars. | Vui lòng chọn từ một đến năm sao. | กรุณาเลือกหนึ่งถึงห้าดาว
Thank you for your rating! | Cảm ơn bạn đã đánh giá! | ขอบคุณสำหรับการให้คะแนน!
Hard to understand | Khó hiểu | ฟังเข้าใจยาก
Unfriendly | Không thân thiện | ไม่เป็นมิตร
Came too late | Vào lớp trễ | มาสาย
Bad connection | Kết nối kém | สัญญาณไม่ดี
Spoke too fast | Nói quá nhanh | พูดเร็วเกินไป
Spoke too much | Nói quá nhiều | พูดมากเกินไป
Did not correct me | Không sửa lỗi cho tôi | ไม่แก้ข้อผิดพลาดให้
Could be more lively | Có thể sôi nổi hơn | น่าจะสนุกกว่านี้
Too few corrections | Sửa lỗi quá ít | แก้ข้อผิดพลาดน้อยไป
Too many corrections | Sửa lỗi quá nhiều | แก้ข้อผิดพลาดมากไป
Friendly | Thân thiện | เป็นมิตร
Clear pronunciation | Phát âm rõ ràng | ออกเสียงชัดเจน
Good corrections | Sửa lỗi tốt | แก้ข้อผิดพลาดได้ดี
Made me laugh | Vui tính | ทำให้ฉันหัวเราะ
Well prepared | Chuẩn bị kỹ | เตรียมตัวมาดี
I have no time right now | Bây giờ tôi không có thời gian | ตอนนี้ฉันไม่มีเวลา
The connection was bad | Kết nối kém | สัญญาณไม่ดี
I could not understand the teacher | Tôi không hiểu giáo viên nói gì | ฉันฟังครูไม่เข้าใจ
Something else | Lý do khác | เหตุผลอื่น
I cannot hear the teacher | Tôi không nghe thấy giáo viên | ฉันไม่ได้ยินเสียงครู
The teacher cannot hear me | Giáo viên không nghe thấy tôi | ครูไม่ได้ยินเสียงฉัน
The slides do not open | Không mở được nội dung bài học | เปิดสไลด์ไม่ได้
The teacher was unfriendly | Giáo viên không thân thiện | ครูไม่เป็นมิตร
There is a mistake in the lesson | Bài học có lỗi | บทเรียนมีข้อผิดพลาด
Please choose a reason. | Vui lòng chọn một lý do. | กรุณาเลือกเหตุผล
Please tell us more. | Hãy cho chúng tôi biết thêm. | กรุณาบอกเราเพิ่มเติม
Thank you. We will look into it. | Cảm ơn bạn. Chúng tôi sẽ xem xét. | ขอบคุณ เราจะตรวจสอบเรื่องนี้

Perfect! You know them all. | Tuyệt vời! Bạn đã thuộc hết. | สุดยอด! คุณรู้หมดทุกข้อ
Well done! Keep going. | Làm tốt lắm! Tiếp tục nhé. | ทำได้ดีมาก! สู้ต่อไป
Good start. Try it once more! | Khởi đầu tốt. Thử lại lần nữa nhé! | เริ่มต้นได้ดี ลองอีกครั้งนะ!
This quiz is over. | Bài tập này đã kết thúc. | แบบทดสอบนี้จบแล้ว
The word is in your word book now. | Từ này đã có trong sổ từ của bạn. | คำนี้อยู่ในสมุดคำศัพท์ของคุณแล้ว
The word has been removed. | Từ này đã được xóa. | ลบคำนี้แล้ว
The word has been changed. | Từ này đã được sửa. | แก้ไขคำนี้แล้ว
This word is not in your word book. | Từ này không có trong sổ từ của bạn. | ไม่มีคำนี้ในสมุดคำศัพท์ของคุณ
Save at least {} words to practise them. | Hãy lưu ít nhất {} từ để luyện tập. | บันทึกอย่างน้อย {} คำเพื่อฝึก
This note does not exist any more. | Tin nhắn đã lưu này không còn nữa. | ไม่มีบันทึกนี้แล้ว

Your friend request has been sent. | Lời mời kết bạn đã được gửi. | ส่งคำขอเป็นเพื่อนแล้ว
You are friends now. | Hai bạn đã là bạn bè. | คุณเป็นเพื่อนกันแล้ว
You are friends already. | Hai bạn đã là bạn bè rồi. | คุณเป็นเพื่อนกันอยู่แล้ว
The friend request has been declined. | Đã từ chối lời mời kết bạn. | ปฏิเสธคำขอเป็นเพื่อนแล้ว
Your friend request has been cancelled. | Đã hủy lời mời kết bạn. | ยกเลิกคำขอเป็นเพื่อนแล้ว
This friend request does not exist any more. | Lời mời kết bạn này không còn nữa. | ไม่มีคำขอเป็นเพื่อนนี้แล้ว
You are no longer friends. | Hai bạn không còn là bạn bè. | คุณไม่ได้เป็นเพื่อนกันแล้ว
Only friends can write to each other. | Chỉ bạn bè mới có thể nhắn tin cho nhau. | เฉพาะเพื่อนเท่านั้นที่ส่งข้อความถึงกันได้

Bank transfer | Chuyển khoản ngân hàng | โอนเงินผ่านธนาคาร
Credit card | Thẻ tín dụng | บัตรเครดิต
Domestic card | Thẻ nội địa | บัตรในประเทศ
Cash at a shop | Tiền mặt tại cửa hàng | เงินสดที่ร้านค้า
Installments | Trả góp | ผ่อนชำระ
Mobile wallet | Ví điện tử | วอลเล็ตบนมือถือ
Please choose another payment method. | Vui lòng chọn phương thức thanh toán khác. | กรุณาเลือกวิธีชำระเงินอื่น
This package is not on sale any more. | Gói học này không còn được bán. | แพ็กเกจนี้ไม่มีขายแล้ว
You save {}. | Bạn tiết kiệm được {}. | คุณประหยัดได้ {}
This voucher does not exist. Is the code spelt right? | Mã ưu đãi này không tồn tại. Bạn đã nhập đúng chưa? | ไม่มีคูปองนี้ คุณพิมพ์รหัสถูกต้องไหม
This voucher has expired. | Mã ưu đãi này đã hết hạn. | คูปองนี้หมดอายุแล้ว
This voucher has been used up. | Mã ưu đãi này đã được dùng hết. | คูปองนี้ถูกใช้หมดแล้ว
This voucher is for courses, not for a trial session. | Mã ưu đãi này dành cho khóa học, không dành cho buổi học thử. | คูปองนี้ใช้กับคอร์สเรียน ไม่ใช่คาบทดลองเรียน`;

/**
 * The text starts with a line break and has empty lines between its groups; filter(Boolean) takes
 * these out, as they would otherwise become records of empty strings. A line of spaces is not
 * empty and would stay. The records keep the order of the rows, which matters to phraseIn because
 * the first fit wins. To add a phrase, write one line with English, Vietnamese and Thai in this
 * order.
 */
export const PHRASES = TEXTS.split('\n')
  .filter(Boolean)
  .map((line) => {
    // The bar separates the cells, so no phrase can contain one; the spaces around it are only for
    // reading and are trimmed away. A fourth cell would be ignored. A missing one becomes an empty
    // string, and phrases.test.ts fails for a row without its Vietnamese or Thai words.
    const [en = '', vi = '', th = ''] = line.split('|').map((cell) => cell.trim());
    // 'You save {}.' is cut into 'You save ' and '.', while 'Please log in.' stays whole and
    // leaves after undefined. That undefined marks a fixed phrase, so after must not get a default
    // as before does. With an empty string there, 'Your password has been changed.' would also fit
    // the longer text that goes on with 'Please log in.', and its row comes first. Only one {} per
    // phrase is provided for: whatever follows a second one is dropped here.
    const [before = '', after] = en.split('{}');
    // The names en, vi and th have to be the values of Language, because phraseIn uses the
    // language as the key. A further language therefore needs a cell in every row, a name here and
    // its place in that type. The two parts of the English text are kept with the record, so they
    // are cut once at loading and not on each call.
    return { en, vi, th, before, after };
  });

/** What has no words in a language is said in English. */
export function phraseIn(language: Language, text: string): string {
  // Taking before and after out leaves words with nothing but the three languages, so every value
  // that a language can select is a string. Each row is tried both as a fixed text and as a
  // pattern before the next one has its turn. If a pattern further up fits a text, a fixed phrase
  // further down is not reached, so a narrow phrase belongs above a wide pattern.
  for (const { before, after, ...words } of PHRASES) {
    // The whole text has to be equal, including capitals and the full stop: 'Travel' gives 'Du
    // lịch' in Vietnamese, but 'travel' does not match. With two rows for the same English text
    // the lower one is never used, so one English wording has one translation wherever it is said.
    // Two meanings need two English wordings.
    if (text === words.en) return words[language];
    // The check for undefined has to come first: endsWith would turn undefined into the word
    // 'undefined' and look for that. Both ends are needed. The two rows about {} later lessons
    // begin alike and differ only after the number, in what happens to the sessions. The row '{}
    // is not free right now. Please choose another teacher.' has an empty beginning, which every
    // text starts with, so there the ending alone decides.
    if (after === undefined || !text.startsWith(before) || !text.endsWith(after)) continue;
    // What stands between the two ends is carried over untranslated. In 'You save $12.' the
    // beginning has 9 characters and the ending 1, so slice(9, 12) gives '$12' and the Vietnamese
    // answer is 'Bạn tiết kiệm được $12.'. The replacement is a function because replace reads
    // signs such as $& in a plain string as instructions, which could garble an amount or a name.
    // The translation may have its {} in another place, but it needs one, or the value is lost.
    return words[language].replace('{}', () => text.slice(before.length, text.length - after.length));
  }
  // No match is not an error, so a caller can pass in any text, and a name such as 'MoMo' comes
  // back as it is. It also means that a new message without a row simply appears in English. The
  // test does not notice this, since it only looks for the phrases in the code and not for the
  // messages of the code among the phrases. Add the row together with the message.
  return text;
}
