export interface Language {
  /** As the translation service knows it. */
  code: string;
  name: string;
}

/** In the order of their names. */
export const LANGUAGES: readonly Language[] = `
af Afrikaans|sq Albanian|am Amharic|ar Arabic|hy Armenian|as Assamese|ay Aymara|az Azerbaijani|bm Bambara|eu Basque
be Belarusian|bn Bengali|bho Bhojpuri|bs Bosnian|bg Bulgarian|ca Catalan|ceb Cebuano|zh-CN Chinese (Simplified)
zh-TW Chinese (Traditional)|co Corsican|hr Croatian|cs Czech|da Danish|dv Dhivehi|doi Dogri|nl Dutch|en English
eo Esperanto|et Estonian|ee Ewe|fil Filipino (Tagalog)|fi Finnish|fr French|fy Frisian|gl Galician|ka Georgian
de German|el Greek|gn Guarani|gu Gujarati|ht Haitian Creole|ha Hausa|haw Hawaiian|he Hebrew|hi Hindi|hmn Hmong
hu Hungarian|is Icelandic|ig Igbo|ilo Ilocano|id Indonesian|ga Irish|it Italian|ja Japanese|jv Javanese|kn Kannada
kk Kazakh|km Khmer|rw Kinyarwanda|gom Konkani|ko Korean|kri Krio|ku Kurdish|ckb Kurdish (Sorani)|ky Kyrgyz|lo Lao
la Latin|lv Latvian|ln Lingala|lt Lithuanian|lg Luganda|lb Luxembourgish|mk Macedonian|mai Maithili|mg Malagasy
ms Malay|ml Malayalam|mt Maltese|mi Maori|mr Marathi|mni-Mtei Meiteilon (Manipuri)|lus Mizo|mn Mongolian
my Myanmar (Burmese)|ne Nepali|no Norwegian|ny Nyanja (Chichewa)|or Odia (Oriya)|om Oromo|ps Pashto|fa Persian
pl Polish|pt Portuguese (Portugal, Brazil)|pa Punjabi|qu Quechua|ro Romanian|ru Russian|sm Samoan|sa Sanskrit
gd Scots Gaelic|nso Sepedi|sr Serbian|st Sesotho|sn Shona|sd Sindhi|si Sinhala (Sinhalese)|sk Slovak|sl Slovenian
so Somali|es Spanish|su Sundanese|sw Swahili|sv Swedish|tl Tagalog (Filipino)|tg Tajik|ta Tamil|tt Tatar|te Telugu
th Thai|ti Tigrinya|ts Tsonga|tr Turkish|tk Turkmen|ak Twi (Akan)|uk Ukrainian|ur Urdu|ug Uyghur|uz Uzbek
vi Vietnamese|cy Welsh|xh Xhosa|yi Yiddish|yo Yoruba|zu Zulu`
  .trim()
  .split(/[|\n]/)
  .map((entry) => ({ code: entry.slice(0, entry.indexOf(' ')), name: entry.slice(entry.indexOf(' ') + 1) }));

/** Where each language is the one to start with. */
const COUNTRIES = `
en SG AG AI AQ AU BB BM BS BW BZ CA CK CX DM FJ FK FM GB GD GG GH GI GM GS GU GY HM IE IM IO JE JM KI KN KY LC LR LS MH
 MP MS MU MW NA NF NG NU NZ PG PN PW SB SH SL SS SZ TC TK TT TV UG US VC VG VI ZM ZW|fr BF BI BJ BL CD CF CG CI CM DJ FR
 GA GF GP KM MC MF ML MQ NC NE PF PM RE SC SN TD TF TG WF YT|es AR BO CL CO CR CU DO EC ES GQ GT HN MX NI PA PE PR PY SV
 UY VE|ar AE BH DZ EG EH IQ JO KW LB LY MA MR OM PS QA SA SD SY TN YE|nl AW BE BQ CW NL SR SX|pt AO BR CV MZ PT ST TL
|de AT CH DE LI|it IT SM VA|zh-TW HK MO TW|da DK GL|el CY GR|fa AF IR|ko KP KR|ms MY BN|no BV NO|ro MD RO|sm AS WS
|sr ME RS|sv AX SE|sw KE TZ|af ZA|am ET|az AZ|be BY|bg BG|bn BD|bs BA|ca AD|cs CZ|dv MV|et EE|fi FI|he IL|hi IN|hr HR
|ht HT|hu HU|hy AM|id ID|is IS|ja JP|ka GE|kk KZ|km KH|ky KG|lb LU|lo LA|lt LT|lv LV|mg MG|mk MK|mn MN|mt MT|ne NP|pl PL
|ru RU|rw RW|si LK|sk SK|sl SI|so SO|sq AL|tg TJ|th TH|ti ER|tk TM|tl PH|tr TR|uk UA|ur PK|uz UZ|vi VN|zh-CN CN`
  .split('|')
  .map((entry) => entry.trim().split(/\s+/));

export const languageOf = (code: string | undefined): Language | undefined =>
  LANGUAGES.find((language) => language.code === code);

/** Of some small countries the translation service doesn't know the language. */
export const languageIn = (country: string): Language | undefined =>
  languageOf(COUNTRIES.find((entry) => entry.includes(country))?.[0]);
