/** Exhaustiveness check: a new member of a union fails the type check. */
export function assertNever(value: never): never {
  throw new Error(`Unexpected value ${String(value)}`);
}
