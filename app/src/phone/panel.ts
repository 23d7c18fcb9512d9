/** A real phone needs no panel. */
export function showPanel() {}
