import type { Routes } from '../http/routes.ts';

/** The vendor's phone checks, which a browser finds here. */
export const identityRoutes: Routes = {
  'POST /identity/codes': (call) => ({ handle: call.world.accounts.identity.send(call.text('phone')) }),
  'POST /identity/tokens': (call) => ({
    token: call.world.accounts.identity.confirm(call.text('handle'), call.text('code')),
  }),
};
