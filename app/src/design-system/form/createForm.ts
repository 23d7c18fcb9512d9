import { type FormErrors, type FormState, startingState, withTouched } from './formState';
import { createPaths, type FieldPath, valueAt, withValueAt } from './paths';
import { tellRefusal, type WatchedField } from './refusals';

/** Undefined when the values are valid. Any object counts as invalid, even an empty one. */
type Verdict = FormErrors | undefined;

export type FormConfig<Values> = {
  initialValues: Values;
  /** Brings dependent values in step at each change, before the validation. */
  derive?(values: Values, previous: Values): Values;
  /** Runs at each change, at each blur, and before each submission. */
  validate?(values: Values): Verdict | Promise<Verdict>;
  /** Gets valid values only. The form is submitting until the returned promise has settled. */
  onSubmit?(values: Values, form: FormApi<Values>): unknown;
};

export type FormApi<Values> = {
  paths: FieldPath<Values>;
  getState(): FormState<Values>;
  subscribe(listener: () => void): () => void;
  setValues(values: Values): void;
  setFieldValue(path: string, value: unknown): void;
  /** For a group, it sets all its fields. */
  setFieldTouched(path: string, isTouched?: boolean): void;
  setErrors(errors: FormErrors): void;
  setFieldError(path: string, error: string | undefined): void;
  resetForm(initialValues?: Values): void;
  /** Whether the values pass. */
  validate(): Promise<boolean>;
  /** Validates and shows every error, like a submission, but does not submit. */
  revealErrors(): Promise<boolean>;
  submit(): Promise<void>;
  watch(field: WatchedField): () => void;
};

/** `config` is called at each use, so its functions may change from render to render. */
export function createForm<Values>(config: () => FormConfig<Values>): FormApi<Values> {
  let state = startingState(config().initialValues);
  const listeners = new Set<() => void>();
  const watched = new Set<WatchedField>();

  // A slow validation may resolve late or never. All callers get the result of the newest one.
  let newestCheck: object | undefined;
  let waiting: ((isValid: boolean) => void)[] = [];

  function update(change: Partial<FormState<Values>>) {
    state = { ...state, ...change };
    listeners.forEach(listener => listener());
  }

  function resolveWaiting(isValid: boolean) {
    waiting.forEach(resolve => resolve(isValid));
    waiting = [];
  }

  function updateAndCheck(change: Partial<FormState<Values>>) {
    const check = (newestCheck = {});
    const conclude = (errors: Verdict, alongWith = {}) => {
      if (check !== newestCheck) return;
      update({ ...alongWith, errors: errors ?? {} });
      resolveWaiting(!errors);
    };

    const verdict = config().validate?.(change.values ?? state.values);
    if (!(verdict instanceof Promise)) return conclude(verdict, change);

    update(change);
    verdict.then(conclude, error => {
      console.error('A form could not be checked', error);
      conclude({});
    });
  }

  const passesWith = (change: Partial<FormState<Values>>) =>
    new Promise<boolean>(resolve => {
      waiting.push(resolve);
      updateAndCheck(change);
    });

  const form: FormApi<Values> = {
    paths: createPaths(),
    getState: () => state,

    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    watch(field) {
      watched.add(field);
      return () => void watched.delete(field);
    },

    setValues: values =>
      updateAndCheck({ values: config().derive?.(values, state.values) ?? values }),

    setFieldValue(path, value) {
      if (Object.is(valueAt(state.values, path), value)) return;
      form.setValues(withValueAt(state.values, path, value));
    },

    setFieldTouched(path, isTouched = true) {
      const touched = withTouched(state.touched, path, isTouched);
      if (isTouched) updateAndCheck({ touched });
      else update({ touched });
    },

    setErrors: errors => update({ errors }),
    setFieldError: (path, error) => update({ errors: withValueAt(state.errors, path, error) }),

    resetForm(initialValues = state.initialValues) {
      newestCheck = undefined;
      resolveWaiting(false);
      update({ ...startingState(initialValues), isSubmitting: state.isSubmitting });
    },

    validate: () => passesWith({}),

    async revealErrors() {
      const isValid = await passesWith({ touched: withTouched(state.touched, '', true) });
      if (!isValid) tellRefusal(watched, state.errors);
      return isValid;
    },

    async submit() {
      if (state.isSubmitting) return;
      update({ isSubmitting: true, submitCount: state.submitCount + 1 });
      try {
        if (await form.revealErrors()) await config().onSubmit?.(state.values, form);
      } finally {
        update({ isSubmitting: false });
      }
    },
  };

  return form;
}
