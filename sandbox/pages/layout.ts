/**
 * Gives the embedded pages their common HTML frame, styles and escaping. Callers escape their own
 * texts, join them into a body and hand it over; the frame escapes the title alone and inserts the
 * body untouched. The style sheet is shared, so a changed class shows on every page that uses it,
 * and pages with a look of their own add later rules that override it.
 */
const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
/**
 * All signs are replaced in one pass, so "a<b" becomes "a&lt;b" and the new ampersand is not
 * escaped again. Calling it twice on the same text would do that and show the entity to the
 * reader.
 */
export const safe = (text: string | number) => String(text).replace(/[&<>"']/g, (sign) => SIGNS[sign] ?? sign);

/**
 * Built once, with a line break before each link, so that it can follow the last font link
 * directly. Pages in other languages get an empty string instead.
 */
const THAI = ['500', '800']
  .map((weight) => `\n<link rel="stylesheet" href="/pages/fonts/thai/${weight}.css">`)
  .join('');

/** The frame of all embedded pages; `body` is HTML, its texts already made safe. */
export const layout = (title: string, body: string, language = 'en'): string => `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${safe(title)}</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="/pages/fonts/500.css">
<link rel="stylesheet" href="/pages/fonts/800.css">${language === 'th' ? THAI : ''}
<style>
*{box-sizing:border-box}
body{margin:0;background:#f7f8fa;color:#111827;font:500 16px/1.5 Manrope,"Noto Sans Thai","Segoe UI",Helvetica,Arial,sans-serif}
main{max-width:560px;margin:0 auto;padding:24px 16px 40px}
h1{font-size:24px;line-height:1.25;margin:0 0 8px}
h2{font-size:17px;margin:24px 0 8px}
p{margin:0 0 12px;color:#4a5568}
.card{background:#fff;border-radius:16px;padding:16px;margin:16px 0;box-shadow:0 1px 3px rgba(17,24,39,.08)}
.card h2:first-child{margin-top:0}
.card p:last-child{margin-bottom:0}
.row{display:flex;gap:12px;align-items:center;justify-content:space-between;padding:6px 0}
.row img{width:44px;height:44px;border-radius:50%}
.rule{display:flex;gap:14px;padding:12px 0}
.rule svg{width:48px;height:48px;flex:none}
.rule h2{margin:0 0 2px}
.price{font-size:28px;font-weight:800}
.button{display:block;text-align:center;text-decoration:none;font-weight:700;padding:14px;border-radius:26px;margin:12px 0;background:#1f5fd0;color:#fff}
.quiet{background:#e8edf5;color:#313955}
.wide{width:100%;border-radius:16px;display:block}
.said{background:#e8f1ff;border-radius:16px 16px 16px 4px;padding:10px 14px;margin:8px 40px 8px 0;color:#111827}
.mine{background:#ffe8d2;border-radius:16px 16px 4px 16px;margin:8px 0 8px 40px}
.bar{height:8px;border-radius:4px;background:#e5e7eb;overflow:hidden;flex:1}
.bar i{display:block;height:100%;background:#48bb78}
</style>
</head>
<body><main>${body}</main></body>
</html>`;

/**
 * The title is escaped for the heading but handed on plain, since the frame escapes it for its own
 * use.
 */
export const notice = (title: string, text: string): string =>
  layout(title, `<h1>${safe(title)}</h1><p>${safe(text)}</p>`);
