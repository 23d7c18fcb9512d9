/** Of the screen, from 0 to 1. */
export type Brightness = { get(): Promise<number>; set(level: number): Promise<void> };
