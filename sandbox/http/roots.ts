const API = ['v1.1', 'v1.2', 'ping', 'search', 'region', 'translate_a', 'api', 'identity'];
const PAGES = ['home', 'abroad', 'teacher', 'pages', 'images', 'uploads', 'sounds', 'roomdemo', 'vi', 'embed', 'sandbox'];
const SOCKETS = ['mqtt', 'media', 'push'];
const ALL = [...API, ...PAGES, ...SOCKETS];

const rootOf = (path: string) => path.split('/')[1] ?? '';

export const isApiPath = (path: string) => API.includes(rootOf(path));

/** Everything else belongs to the browser app. */
export const isServicePath = (path: string) => ALL.includes(rootOf(path));
