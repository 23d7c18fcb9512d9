import type { Page } from '../frame/operation';

export const pages: Page[] = [];
