type Filter = { keypath: string; color: string };

const channels = (color: string) => {
  const hex = color.length === 4 ? color.replace(/[\da-f]/gi, '$&$&') : color;
  return [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
};

/** Colours every fill and stroke at or below a part. */
function paint(part: unknown, color: number[]) {
  if (typeof part !== 'object' || part === null) return;
  if ('ty' in part && (part.ty === 'fl' || part.ty === 'st')) Object.assign(part, { c: { a: 0, k: [...color, 1] } });
  for (const child of Object.values(part)) paint(child, color);
}

function visit(part: unknown, filters: Filter[]) {
  if (typeof part !== 'object' || part === null) return;
  const filter = 'nm' in part && filters.find(({ keypath }) => keypath === part.nm);
  if (filter) paint(part, channels(filter.color));
  else for (const child of Object.values(part)) visit(child, filters);
}

/** A copy of an animation in which the layers and fills named by the filters have their colours. */
export function recolored<Animation extends object>(animation: Animation, filters: Filter[]): Animation {
  const copy = structuredClone(animation);
  visit(copy, filters);
  return copy;
}
