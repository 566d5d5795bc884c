const API = ['v1.1', 'v1.2', 'ping', 'search', 'region', 'translate_a', 'api', 'identity'];
const PAGES = ['home', 'abroad', 'teacher', 'pages', 'en', 'vi', 'th', 'embed', 'sandbox'];
const FILES = ['images', 'uploads', 'sounds', 'roomdemo', 'classdemo'];
const SOCKETS = ['mqtt', 'media', 'push'];
const ALL = [...API, ...PAGES, ...FILES, ...SOCKETS];

const rootOf = (path: string) => path.split('/')[1] ?? '';

export const isApiPath = (path: string) => API.includes(rootOf(path));

/** Everything else belongs to the browser app. */
export const isServicePath = (path: string) => ALL.includes(rootOf(path));
