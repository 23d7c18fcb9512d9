import { tokenOperations } from './customers/tokenOperations';
import type { Operation } from './frame/operation';

export const operations: Operation[] = Object.values({
  ...tokenOperations,
});
