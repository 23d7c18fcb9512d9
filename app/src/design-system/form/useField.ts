import { Utils } from '@zenta/core';
import { useCallback } from 'react';
import { useFormContext, useFormState } from './Form';
import { errorAt, isTouched, shownErrorAt } from './formState';
import { type Path, valueAt } from './paths';

/** One field or group of the enclosing form. Only its own changes re-render the component. */
export function useField<Value>({ _path: path }: Path<Value>) {
  const form = useFormContext();
  const value = useFormState(form, state => valueAt(state.values, path)) as Value;
  const initialValue = useFormState(form, state => valueAt(state.initialValues, path)) as Value;

  return {
    value,
    initialValue,
    isDirty: !Utils.isSameData(value, initialValue),
    isTouched: useFormState(form, state => isTouched(state.touched, path)),
    /** The key of the first error, once it should be shown. */
    shownError: useFormState(form, state => shownErrorAt(state, path)),
    setValue: useCallback((next: Value) => form.setFieldValue(path, next), [form, path]),
    setTouched: useCallback((next = true) => form.setFieldTouched(path, next), [form, path]),
  };
}

/** The key of the first error at or below a path, whether the field was touched or not. */
export function useFieldError({ _path: path }: Path) {
  return useFormState(useFormContext(), state => errorAt(state.errors, path));
}
