import type { Call } from './call.ts';

/** Gives the data of the reply, or a Reply when there is more to say; throws a Refusal to refuse. */
export type Handler = (call: Call) => unknown;

/** Handlers by method and path, as in 'GET /v1.2/users/:id'. */
export type Routes = Record<string, Handler>;

interface Route {
  method: string;
  parts: string[];
  handler: Handler;
  open: boolean;
}

interface Match {
  handler: Handler;
  open: boolean;
  params: Record<string, string>;
}

export type FindRoute = (method: string, path: string) => Match | undefined;

const split = (path: string) => path.split('/').filter(Boolean);

/** `open` routes serve everybody; all others want a signed-in learner. */
export function buildRouter(open: Routes[], signedIn: Routes[]): FindRoute {
  const table: Route[] = [];
  const add = (routes: Routes, isOpen: boolean) => {
    for (const [key, handler] of Object.entries(routes)) {
      const [method = '', path = ''] = key.split(' ');
      table.push({ method, parts: split(path), handler, open: isOpen });
    }
  };
  open.forEach((routes) => add(routes, true));
  signedIn.forEach((routes) => add(routes, false));
  // "/users/me" has to win over "/users/:id".
  const wildcards = (route: Route) => route.parts.filter((part) => part.startsWith(':')).length;
  table.sort((a, b) => wildcards(a) - wildcards(b));

  return (method, path) => {
    const given = split(path);
    for (const route of table) {
      if (route.method !== method || route.parts.length !== given.length) continue;
      if (!route.parts.every((part, at) => part.startsWith(':') || part === given[at])) continue;
      const params: Record<string, string> = {};
      route.parts.forEach((part, at) => {
        if (part.startsWith(':')) params[part.slice(1)] = given[at] ?? '';
      });
      return { handler: route.handler, open: route.open, params };
    }
    return undefined;
  };
}
