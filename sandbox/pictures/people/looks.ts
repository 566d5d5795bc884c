import { CLOTHS } from './colours.ts';
import type { Look } from './figure.ts';
import type { STYLES } from './hair.ts';

/** What everybody looks like whom a learner meets more than once. Teachers have the numbers from 501 on. */
const LOOKS: Record<number, Look> = {
  501: ['round honey', 'espresso waves', 'orange collar', 'lashes', 'studs'],
  502: ['square fair', 'chestnut parted', 'yellow roll', 'beard', 'glasses'],
  503: ['heart tan', 'black buns', 'violet hoodie', 'lashes', 'beaming'],
  504: ['oval rosy', 'blond lob', 'plum blazer', 'lashes', 'pearls'],
  505: ['square brown', 'black crew', 'blue shirt', 'dark-glasses'],
  506: ['oval rosy', 'ginger mop', 'moss jumper', 'freckles', 'beard'],
  507: ['round sand', 'black bob', 'red blazer', 'red-glasses', 'lashes'],
  508: ['heart fair', 'wheat braids', 'yellow tee', 'freckles', 'lashes'],
  509: ['oval honey', 'espresso curly', 'orange hoodie', 'soft'],
  510: ['square deep', 'black flat', 'red shirt', 'goatee'],
  511: ['oval tan', 'black bun', 'navy collar', 'pearls', 'lashes'],
  512: ['round rosy', 'copper pixie', 'teal jumper', 'hoops', 'lines'],
  513: ['round sand', 'black slick', 'moss vneck', 'moustache'],
  514: ['heart fair', 'blond quiff', 'blue hoodie', 'stubble'],
  515: ['round brown', 'plum bob', 'yellow collar', 'lashes', 'beaming'],
  516: ['heart rosy', 'copper waves', 'green roll', 'freckles', 'lashes'],
  517: ['square tan', 'grey slick', 'white shirt', 'moustache', 'lines'],
  518: ['oval umber', 'black locs', 'teal vneck', 'goatee'],
  519: ['round honey', 'chestnut tail', 'moss tee', 'lashes', 'studs'],
  520: ['oval rosy', 'ginger cloud', 'blue jumper', 'freckles', 'grin'],
  521: ['round tan', 'black mop', 'violet tee', 'headset'],
  522: ['square fair', 'silver parted', 'navy jumper', 'beard', 'lines'],
  523: ['heart sand', 'black straight', 'plum roll', 'gold-glasses', 'soft'],
  524: ['heart umber', 'black afro', 'yellow vneck', 'hoops', 'lashes'],
  525: ['oval brown', 'black quiff', 'red tee', 'beard'],
  526: ['round fair', 'chestnut lob', 'rose jumper', 'red-glasses', 'soft'],
  601: ['oval honey', 'espresso lob', 'plum shirt', 'pearls', 'lashes'],
  602: ['oval rosy', 'silver thin', 'moss shirt', 'glasses', 'moustache', 'lines'],
  603: ['heart honey', 'black straight', 'red hoodie', 'glasses'],
  604: ['square rosy', 'ginger bob', 'green collar', 'lines', 'soft'],
  605: ['square brown', 'black chin', 'teal tee', 'stubble'],
  606: ['round tan', 'black cloud', 'violet blazer', 'hoops', 'lashes'],
  607: ['square fair', 'wheat crew', 'red jumper', 'stubble', 'grin'],
  608: ['round sand', 'rose buns', 'orange tee', 'beaming', 'lashes'],
  609: ['oval deep', 'orange wrap', 'green vneck', 'hoops', 'lashes'],
  610: ['heart brown', 'black parted', 'yellow shirt', 'beaming'],
  611: ['round rosy', 'silver cloud', 'rose collar', 'gold-glasses', 'lines'],
  612: ['square tan', 'black bald', 'navy blazer', 'goatee', 'dark-glasses'],
  613: ['oval sand', 'espresso bun', 'teal tee', 'hoops', 'lashes'],
  614: ['heart tan', 'grey bob', 'blue blazer', 'red-glasses'],
  615: ['round deep', 'black crew', 'orange jumper', 'glasses'],
  616: ['round honey', 'chestnut braids', 'white collar', 'band', 'lashes'],
  617: ['square rosy', 'copper bald', 'navy vneck', 'beard'],
  618: ['oval honey', 'silver bun', 'plum collar', 'lines', 'soft'],
  619: ['oval umber', 'black curly', 'yellow hoodie', 'stubble'],
  620: ['heart sand', 'black pixie', 'green shirt', 'studs', 'lashes'],
  621: ['square brown', 'espresso tail', 'teal jumper', 'grin'],
  622: ['round fair', 'grey quiff', 'red vneck', 'lines'],
  623: ['square rosy', 'grey thin', 'blue shirt', 'lines', 'soft'],
  624: ['heart tan', 'blond mop', 'red hoodie', 'grin'],

  1001: ['heart fair', 'black lob', 'rose collar', 'lashes'],
  1002: ['round honey', 'espresso buns', 'teal tee', 'lashes', 'hoops'],
  1003: ['square tan', 'black parted', 'navy shirt'],
  1004: ['oval sand', 'black quiff', 'green hoodie', 'glasses'],
  1005: ['heart rosy', 'espresso straight', 'violet jumper', 'lashes'],
  1006: ['round sand', 'black tail', 'yellow tee', 'lashes', 'beaming'],
  1101: ['oval sand', 'black bun', 'teal vneck', 'lashes'],
  1102: ['round tan', 'black crew', 'white tee', 'moustache'],
  1103: ['heart rosy', 'black bob', 'moss collar', 'glasses', 'soft'],
  1104: ['oval tan', 'black waves', 'blue tee', 'lashes', 'grin'],
  1105: ['square honey', 'black mop', 'red shirt'],
  1106: ['round rosy', 'chestnut straight', 'orange roll', 'lashes'],
  1107: ['round honey', 'teal hijab', 'navy tee', 'lashes'],
  1108: ['heart sand', 'black mop', 'yellow hoodie', 'beaming'],
  1109: ['square brown', 'grey slick', 'blue shirt', 'lines'],
  1110: ['oval fair', 'black pixie', 'plum roll', 'gold-glasses', 'lashes'],
  1111: ['heart fair', 'espresso braids', 'white jumper', 'soft'],
  1112: ['oval rosy', 'blond parted', 'navy roll', 'beard'],

  // Friends, by name: Bagus, Amira, Viktor, Lucia, Anton, Camille, Farah, Hong Nhung.
  1211: ['square tan', 'black mop', 'white tee', 'grin'],
  1216: ['round honey', 'rose hijab', 'plum tee', 'lashes'],
  1219: ['oval fair', 'wheat parted', 'violet shirt', 'glasses', 'beard'],
  1222: ['heart sand', 'espresso waves', 'red collar', 'lashes', 'hoops'],
  1231: ['square rosy', 'wheat crew', 'moss vneck', 'stubble'],
  1236: ['heart rosy', 'copper waves', 'navy roll', 'freckles', 'lashes'],
  1240: ['heart sand', 'navy hijab', 'blue blazer', 'glasses'],
  1242: ['round sand', 'grey bob', 'teal collar', 'lines', 'soft'],
  // Those who ask: Rosa, Maximilian, Somchai, Aisyah, Ines, Omar.
  1252: ['oval sand', 'espresso lob', 'white collar', 'lashes', 'studs'],
  1263: ['oval rosy', 'blond quiff', 'navy blazer', 'glasses'],
  1267: ['square tan', 'black crew', 'red tee', 'stubble'],
  1268: ['oval honey', 'yellow hijab', 'moss tee', 'soft'],
  1276: ['heart tan', 'black cloud', 'yellow tee', 'lashes', 'hoops'],
  1285: ['oval tan', 'black parted', 'orange shirt', 'beard'],
  // Those who are asked: Kenji, Nils, Sofia, Anneliese, Pavel, Siriporn, Chiara.
  1289: ['round sand', 'black parted', 'red roll', 'glasses'],
  1295: ['square rosy', 'blond mop', 'plum jumper', 'stubble'],
  1296: ['oval sand', 'chestnut waves', 'navy vneck', 'lashes', 'hoops'],
  1310: ['round rosy', 'wheat braids', 'plum collar', 'freckles', 'lashes'],
  1319: ['square fair', 'chestnut thin', 'red shirt', 'moustache'],
  1322: ['oval honey', 'grey bun', 'blue collar', 'glasses', 'lines'],
  1326: ['heart fair', 'espresso pixie', 'navy shirt', 'red-glasses', 'lashes'],

  // The demo lesson and the demo room.
  7001: ['oval honey', 'espresso long', 'orange jumper', 'lashes', 'studs'],
  7002: ['round fair', 'chestnut quiff', 'blue hoodie'],
  7101: ['square sand', 'black parted', 'orange hoodie'],
  7102: ['heart rosy', 'black bob', 'violet collar', 'lashes'],
  7103: ['round honey', 'black crew', 'green tee', 'stubble'],
  7104: ['oval rosy', 'ginger quiff', 'navy shirt', 'freckles'],
  7105: ['heart fair', 'copper waves', 'teal roll', 'lashes'],
  7106: ['square fair', 'blond crew', 'red jumper', 'beard'],
  7107: ['round tan', 'black tail', 'yellow tee', 'lashes', 'soft'],
  7108: ['oval sand', 'espresso long', 'rose collar', 'lashes'],
};

const WOMENS_HAIR = ['long', 'straight', 'bob', 'lob', 'waves', 'tail', 'bun', 'buns', 'pixie', 'braids'] as const;
const MENS_HAIR = ['crew', 'parted', 'quiff', 'mop', 'slick', 'curly'] as const;
const DARK = ['black', 'black', 'espresso', 'chestnut'] as const;
const HEADS = ['round', 'oval', 'square', 'heart'] as const;
const TONES = ['rosy', 'fair', 'sand', 'honey', 'tan'] as const;
const CUTS = ['tee', 'shirt', 'jumper', 'vneck', 'hoodie', 'roll'] as const;
const COLOURS = Object.keys(CLOTHS) as (keyof typeof CLOTHS)[];
const MORE = [[], ['glasses'], ['beaming'], [], ['grin'], ['soft'], []] as const;

/** Everybody else is put together by the number that they have: the even ones are women. */
export function lookOf(id: number): Look {
  const known = LOOKS[id];
  if (known) return known;
  let rest = id * 48271;
  const pick = <T>(list: readonly T[]): T => {
    rest = (rest * 16807 + 11) % 2147483647;
    return list[rest % list.length] as T;
  };
  const isWoman = id % 2 === 0;
  return [
    `${pick(HEADS)} ${pick(TONES)}`,
    `${pick(DARK)} ${pick<keyof typeof STYLES>(isWoman ? WOMENS_HAIR : MENS_HAIR)}`,
    `${pick(COLOURS)} ${pick(CUTS)}`,
    ...(isWoman ? (['lashes'] as const) : []),
    ...pick(MORE),
  ];
}
