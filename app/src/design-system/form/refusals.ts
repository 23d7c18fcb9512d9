import { errorAt, type FormErrors } from './formState';
import { isWithin } from './paths';

export type WatchedField = {
  path: string;
  /** Its place on the page: lower comes first. */
  rank: number;
  /** `isFirst` holds for the first field in error, and for the groups around it. */
  onRefused(isFirst: boolean): void;
};

/** Tells the fields in error that a submission was refused. */
export function tellRefusal(watched: Iterable<WatchedField>, errors: FormErrors) {
  const failing = [...watched]
    .filter(({ path }) => errorAt(errors, path))
    .sort((one, other) => one.rank - other.rank);
  const first = failing.reduce<WatchedField | undefined>(
    (found, field) => (!found || isWithin(field.path, found.path) ? field : found),
    undefined,
  );

  // From the last to the first: where only one accordion can be open, the first in error stays so.
  for (const { path, onRefused } of failing.reverse())
    onRefused(!!first && isWithin(first.path, path));
}
