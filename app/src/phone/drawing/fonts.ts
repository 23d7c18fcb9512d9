/** A phone has nothing to load: its build embeds the fonts. */
export function loadFonts() {}
