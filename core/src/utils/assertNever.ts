/** For the branch that no member of a closed set reaches: a new member fails the type check. */
export function assertNever(value: never): never {
  throw new Error(`Unexpected value ${String(value)}`);
}
