import { errorAt, type FormErrors } from './formState';
import { isWithin } from './paths';

export type WatchedField = {
  path: string;
  /** Its position on the page: lower comes first. */
  rank: number;
  /** `isFirst` holds for the first field in error, and for the groups around it. */
  onRefused(isFirst: boolean): void;
};

/** Notifies the invalid fields that a submission was refused. */
export function tellRefusal(watched: Iterable<WatchedField>, errors: FormErrors) {
  const failing = [...watched]
    .filter(({ path }) => errorAt(errors, path))
    .sort((one, other) => one.rank - other.rank);
  const first = failing.reduce<WatchedField | undefined>(
    (found, field) => (!found || isWithin(field.path, found.path) ? field : found),
    undefined,
  );

  // In reverse order, so that where only one accordion can be open, the first invalid one stays
  // open.
  for (const { path, onRefused } of failing.reverse())
    onRefused(!!first && isWithin(first.path, path));
}
