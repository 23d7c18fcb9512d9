export type ReducedMotion = { isEnabled(): Promise<boolean> };
