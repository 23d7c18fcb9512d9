import { contentOperations } from './content/contentOperations';
import { accountOperations } from './customers/accountOperations';
import { tokenOperations } from './customers/tokenOperations';
import type { Operation } from './frame/operation';
import { cardOperations } from './reference/cardOperations';
import { referenceOperations } from './reference/referenceOperations';

export const operations: Operation[] = Object.values({
  ...tokenOperations,
  ...accountOperations,
  ...referenceOperations,
  ...cardOperations,
  ...contentOperations,
});
