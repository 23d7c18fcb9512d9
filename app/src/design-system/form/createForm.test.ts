import { createForm, type FormConfig } from './createForm';
import { shownErrorAt } from './formState';

type Values = { email: string; adults: { name: string }[] };

const initialValues: Values = { email: '', adults: [{ name: '' }, { name: '' }] };
const filled: Values = { email: 'ana@example.org', adults: [{ name: 'Ana' }, { name: 'Bo' }] };

function required({ email, adults }: Values) {
  if (email && adults.every(adult => adult.name)) return undefined;
  return {
    email: email ? undefined : 'mandatory',
    adults: adults.map(({ name }) => (name ? undefined : { name: 'fieldRequired' })),
  };
}

function start(config: Partial<FormConfig<Values>> = {}) {
  const onSubmit = jest.fn();
  const form = createForm(() => ({ initialValues, validate: required, onSubmit, ...config }));
  return { form, onSubmit, shown: (path: string) => shownErrorAt(form.getState(), path) };
}

it('sets a value deep in a list, and leaves the other branches as they are', () => {
  const { form } = start();
  form.setFieldValue(form.paths.adults[1]!.name._path, 'Bo');

  const { values } = form.getState();
  expect(values).toStrictEqual({ email: '', adults: [{ name: '' }, { name: 'Bo' }] });
  expect(values.adults[0]).toBe(initialValues.adults[0]);
  expect(initialValues.adults[1]).toEqual({ name: '' });
});

it('shows an error once its field was blurred or the form submitted, until the row is reset', async () => {
  const { form, onSubmit, shown } = start();
  const all = () => ['email', 'adults.0', 'adults.1.name'].map(shown);

  form.setFieldTouched('adults.0.name');
  expect(all()).toEqual([undefined, 'fieldRequired', undefined]);

  await form.submit();
  expect(all()).toEqual(['mandatory', 'fieldRequired', 'fieldRequired']);
  expect(onSubmit).not.toHaveBeenCalled();

  form.setFieldTouched('adults.0', false);
  expect(all()).toEqual(['mandatory', undefined, 'fieldRequired']);
});

it('notifies the invalid fields of a refused submit, the first one and its group last', async () => {
  const { form } = start({ initialValues: { ...initialValues, email: filled.email } });
  const told: [string, boolean][] = [];
  ['email', 'adults.0', 'adults.0.name', 'adults.1'].forEach((path, rank) =>
    form.watch({ path, rank, onRefused: isFirst => told.push([path, isFirst]) }),
  );

  await form.submit();

  expect(told).toEqual([
    ['adults.1', false],
    ['adults.0.name', true],
    ['adults.0', true],
  ]);
});

it.each<[string, FormConfig<Values>['validate']]>([
  ['a failure without a key', () => ({})],
  ['a check that breaks', () => Promise.reject(new Error('Offline'))],
])('does not submit after %s', async (_, validate) => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const { form, onSubmit } = start({ validate });

  await form.submit();

  expect(onSubmit).not.toHaveBeenCalled();
  expect(form.getState().isSubmitting).toBe(false);
});

it('uses the result of the newest validation, when an older one resolves late or never', async () => {
  const resolvers: ((errors?: object) => void)[] = [];
  const { form, onSubmit, shown } = start({
    validate: () => new Promise(ok => resolvers.push(ok)),
  });

  form.setFieldValue('email', 'an');
  const submission = form.submit();
  form.setValues(filled);
  resolvers[2]?.(undefined);
  resolvers[0]?.({ email: 'invalidEmailFormat' });
  await submission;

  expect(shown('email')).toBeUndefined();
  expect(onSubmit).toHaveBeenCalledWith(filled, form);
});

it('submits once for two presses, and again after a submission that failed', async () => {
  const onSubmit = jest.fn().mockRejectedValueOnce(new Error('Refused'));
  const { form } = start({ initialValues: filled, onSubmit });

  await expect(Promise.all([form.submit(), form.submit()])).rejects.toThrow('Refused');
  expect(onSubmit).toHaveBeenCalledTimes(1);

  await form.submit();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});
