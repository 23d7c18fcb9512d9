const KEPT_CHARACTERS = 30;

const cut = (item: unknown) =>
  typeof item === 'string' ? `${item.slice(0, KEPT_CHARACTERS)} ...` : item;

/** What a crash report may know of the passes. A whole pass would be a valid ticket. */
export function anonymisePkPassesResponse(response: unknown) {
  if (Array.isArray(response) && typeof response[0] === 'string')
    return { type: 'Array', size: response.length, content: JSON.stringify(response.map(cut)) };

  const content = Array.isArray(response) ? response.map(cut) : cut(response);
  return { type: typeof response, size: -1, content };
}

export function checkedPasses(response: unknown): string[] {
  if (!Array.isArray(response) || !response.every(pass => typeof pass === 'string'))
    throw new Error('Unexpected pkPasses format from MDW');
  if (response.length === 0) throw new Error('Unexpected empty pkPasses array from MDW');
  return response;
}
