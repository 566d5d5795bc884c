/*
 * Builds one finished page of group talk rules for each language and keys it by its address. The
 * texts sit in a table, one pass turns each entry into HTML inside the shared frame, and this
 * happens once, when the module loads. The site's table of pages spreads the result into itself,
 * so a request merely looks up a ready string.
 */
import { small } from '../pictures/scene.ts';
import { layout, safe } from './layout.ts';

interface Rules {
  title: string;
  about: string;
  /**
   * The order within a tuple counts: the first string names a picture and is handed to the drawing
   * function, the second becomes the heading and the third the paragraph below it.
   */
  rules: [emblem: string, rule: string, why: string][];
}

/**
 * A key serves twice: as the page's `lang` attribute, where "th" also brings in the Thai fonts,
 * and as part of its address, so "vi" gives "/pages/vi/group-talk-rule.html". A new language also
 * has to be added to the pattern in sendPage that accepts these addresses without "/pages".
 */
const LANGUAGES: Record<string, Rules> = {
  en: {
    title: 'Group talk: the rules',
    about: 'Nobody speaks perfectly here. That is why we meet.',
    rules: [
      ['speech-balloon', 'Speak English', 'A word is missing? Say it in another way, or ask the others.'],
      ['raised-hand', 'Raise your hand', 'The host invites you to speak. Leave time for the quiet ones, too.'],
      ['red-heart', 'Be kind', 'Laugh about the mistake, never about the person. No insults, no advertising.'],
      ['locked', 'Keep it in the room', 'Nobody records the others or shares their pictures.'],
      ['crown', 'The host leads', 'Whoever disturbs the talk may be removed, and cannot join that room again.'],
    ],
  },
  vi: {
    title: 'Group Talk: quy định',
    about: 'Ở đây không ai nói hoàn hảo. Vì vậy chúng ta mới gặp nhau.',
    rules: [
      ['speech-balloon', 'Nói tiếng Anh', 'Quên mất một từ? Hãy diễn đạt theo cách khác hoặc hỏi mọi người.'],
      ['raised-hand', 'Giơ tay để nói', 'Chủ phòng sẽ mời bạn nói. Hãy nhường lời cho cả những bạn ít nói.'],
      [
        'red-heart',
        'Tử tế với nhau',
        'Có thể cười vì lỗi sai, nhưng đừng cười người nói. Không xúc phạm, không quảng cáo.',
      ],
      ['locked', 'Chuyện trong phòng ở lại trong phòng', 'Không ghi âm, ghi hình hay chia sẻ hình ảnh của người khác.'],
      [
        'crown',
        'Chủ phòng điều hành',
        'Ai làm phiền buổi nói chuyện có thể bị mời ra và không vào lại phòng đó được nữa.',
      ],
    ],
  },
  th: {
    title: 'กฎของ Group Talk',
    about: 'ที่นี่ไม่มีใครพูดได้สมบูรณ์แบบ เราจึงมาฝึกด้วยกัน',
    rules: [
      ['speech-balloon', 'พูดภาษาอังกฤษ', 'นึกคำไม่ออกใช่ไหม ลองพูดด้วยคำอื่น หรือถามเพื่อน ๆ ในห้อง'],
      ['raised-hand', 'ยกมือก่อนพูด', 'เจ้าของห้องจะเชิญคุณพูด อย่าลืมให้เวลากับคนที่พูดน้อยด้วย'],
      ['red-heart', 'ใจดีต่อกัน', 'หัวเราะกับความผิดพลาดได้ แต่อย่าหัวเราะเยาะคนพูด ห้ามดูถูกและห้ามโฆษณา'],
      ['locked', 'เรื่องในห้องอยู่ในห้อง', 'ห้ามบันทึกเสียงหรือภาพ และห้ามเผยแพร่รูปของผู้อื่น'],
      ['crown', 'เจ้าของห้องเป็นผู้นำ', 'ผู้ที่รบกวนการสนทนาอาจถูกนำออก และจะเข้าห้องนั้นอีกไม่ได้'],
    ],
  },
};

/**
 * Texts are plain and pass through `safe` here, while the title goes to `layout` as it is, because
 * the frame escapes it itself. The drawing is put in as markup, together with the rule's position
 * counted from 0.
 */
const page = (language: string, { title, about, rules }: Rules) =>
  layout(
    title,
    `<h1>${safe(title)}</h1><p>${safe(about)}</p><div class="card">${rules
      .map(
        ([emblem, rule, why], at) =>
          `<div class="rule">${small(emblem, at)}<div><h2>${safe(rule)}</h2><p>${safe(why)}</p></div></div>`,
      )
      .join('')}</div>`,
    language,
  );

/** What holds in group rooms, by the address of the page. */
export const GROUP_TALK_RULES = Object.fromEntries(
  Object.entries(LANGUAGES).map(([language, rules]) => [
    `/pages/${language}/group-talk-rule.html`,
    page(language, rules),
  ]),
);
