import { Utils } from '@zenta/core';
import {
  createContext,
  type ReactNode,
  use,
  useInsertionEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { createForm, type FormApi, type FormConfig } from './createForm';
import type { FormState } from './formState';
import type { FieldPath } from './paths';

type Options<Values> = FormConfig<Values> & {
  /** The form resets whenever the content of `initialValues` changes. */
  followsInitialValues?: boolean;
  /** Such a reset leaves the fields that the user has changed. */
  keepsChanges?: boolean;
};

/** Creates a form for the life of the component. Form changes do not re-render the component. */
export function useForm<Values>(options: Options<Values>) {
  const [{ form, follow, adopt }] = useState(() => holdForm(options));
  useInsertionEffect(() => adopt(options));
  useLayoutEffect(follow);
  return form;
}

const changesOf = <Values,>(values: Values, initialValues: Values) =>
  Object.entries(values as object).filter(
    ([field, value]) => !Utils.isSameData(value, initialValues[field as keyof Values]),
  );

function holdForm<Values>(options: Options<Values>) {
  let followed = options.initialValues;
  const form = createForm(() => options);

  return {
    form,
    adopt: (latest: Options<Values>) => void (options = latest),
    follow() {
      if (!options.followsInitialValues || Utils.isSameData(followed, options.initialValues))
        return;
      const changes = options.keepsChanges ? changesOf(form.getState().values, followed) : [];
      followed = options.initialValues;
      form.resetForm(followed);
      if (changes.length > 0) form.setValues({ ...followed, ...Object.fromEntries(changes) });
    },
  };
}

const FormContext = createContext<unknown>(undefined);

/** The inputs and the submit button below it belong to `form`. */
export function Form<Values>({ form, children }: { form: FormApi<Values>; children: ReactNode }) {
  return <FormContext value={form}>{children}</FormContext>;
}

/** The enclosing form. The caller gives the type of its values, which a context cannot know. */
export function useFormContext<Values = unknown>() {
  const form = use(FormContext);
  if (!form) throw new Error('This component needs a Form around it');
  return form as FormApi<Values>;
}

/** One part of a form's state. `select` must return an existing value, never a new object. */
export function useFormState<Values, Part>(
  form: FormApi<Values>,
  select: (state: FormState<Values>) => Part,
) {
  return useSyncExternalStore(form.subscribe, () => select(form.getState()));
}

export const useFieldPaths = <Values,>() => useFormContext<Values>().paths;

export function FieldsGroup<Values>(props: { children(paths: FieldPath<Values>): ReactNode }) {
  return props.children(useFieldPaths<Values>());
}

/** What a submit button needs of the enclosing form. */
export function useSubmit() {
  const form = useFormContext();
  return { submit: form.submit, isSubmitting: useFormState(form, state => state.isSubmitting) };
}
