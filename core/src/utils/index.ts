import { now } from './clock';
import { inParis, instantOf } from './paris';

export * as price from './price';

export const clock = { now, inParis, instantOf };
