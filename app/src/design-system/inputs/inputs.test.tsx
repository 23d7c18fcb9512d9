import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { createForm, type FormApi, type FormConfig } from '#app/design-system/form/createForm';
import { Form, useForm } from '#app/design-system/form/Form';
import { draw } from '#app/design-system/testing/draw';
import * as platform from '#app/phone/platform.web';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { InputCheckbox } from './InputCheckbox';
import { InputPassword } from './InputPassword';
import { InputSelect } from './InputSelect';
import { InputStep } from './InputStep';
import { InputSwitch } from './InputSwitch';
import { InputText } from './InputText';

function showForm<Values>(
  config: FormConfig<Values>,
  fields: (paths: FormApi<Values>['paths']) => ReactNode,
) {
  const form = createForm(() => config);
  draw(<Form form={form}>{fields(form.paths)}</Form>);
  return form;
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const announced = () => callsOf('screenReader', 'announce').flat();
const hidden = { includeHiddenElements: true };

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
});

describe('a field of a form', () => {
  it('is the only one of a hundred that re-renders during typing', () => {
    const drawn = new Set<string>();
    const initialValues = { names: Array<string>(100).fill('') };
    const validate = ({ names }: typeof initialValues) => ({
      names: names.map(name => (name ? undefined : 'mandatory')),
    });

    function Screen() {
      const form = useForm({ initialValues, validate });
      return (
        <Form form={form}>
          {initialValues.names.map((_, index) => (
            <Profiler key={index} id={`field ${index}`} onRender={id => drawn.add(id)}>
              <InputText testID={`${index}`} label="Nom" fieldPath={form.paths.names[index]} />
            </Profiler>
          ))}
        </Form>
      );
    }
    draw(<Screen />);
    expect(drawn.size).toBe(100);

    drawn.clear();
    for (const text of ['A', 'An', 'Ana']) fireEvent.changeText(screen.getByTestId('42'), text);
    fireEvent(screen.getByTestId('42'), 'blur');

    expect([...drawn]).toEqual(['field 42']);
    expect(screen.getByDisplayValue('Ana')).toBeOnTheScreen();
  });

  it.each([
    ['a key', 'invalidEmailFormat', undefined, /e-?mail/i],
    ['a key without a text', 'constructor', undefined, /^Oups/],
    ['a sentence', 'Adresse inconnue : vérifiez', undefined, /^Adresse inconnue/],
    ['any key, beside the caller’s text', 'mandatory', 'Déjà pris', /^Déjà pris$/],
  ])('shows an error that is %s, after a blur', (_, error, errorMessage, text) => {
    const onBlur = jest.fn();
    showForm({ initialValues: { mail: '' }, validate: () => ({ mail: error }) }, paths => (
      <InputText testID="mail" fieldPath={paths.mail} {...{ errorMessage, onBlur }} />
    ));

    fireEvent(screen.getByTestId('mail'), 'blur');

    expect(screen.getByText(text, hidden)).toBeOnTheScreen();
    expect(onBlur).toHaveBeenCalled();
  });

  it.each([
    ['without a listener', false, false, 1],
    ['with a listener', true, false, 0],
    ['with a listener, when forced', true, true, 1],
  ])('takes the focus as the first invalid field, %s', async (_, listens, isForced, moves) => {
    phone.set({ screenReader: true });
    const onError = jest.fn();
    const form = showForm(
      {
        initialValues: { a: '', b: '', c: '' },
        validate: () => ({ c: 'mandatory', b: 'mandatory' }),
      },
      paths => (
        <>
          <InputText fieldPath={paths.a} />
          <InputText
            testID="b"
            fieldPath={paths.b}
            onError={listens ? onError : undefined}
            forceAccessibleFocusOnError={isForced}
          />
          <InputText fieldPath={paths.c} />
        </>
      ),
    );

    await act(form.submit);
    await wait(200);

    const focused = callsOf('screenReader', 'focus').flat();
    expect(focused).toMatchObject(Array(moves).fill({ props: { testID: 'b' } }));
    expect(onError.mock.calls).toEqual(listens ? [[true]] : []);
  });

  it('counts no blank at its ends, and composes accents, also before the blur', () => {
    const form = showForm({ initialValues: { name: '' } }, paths => (
      <InputText testID="name" autoTrimOnBlur fieldPath={paths.name} />
    ));
    const field = screen.getByTestId('name');

    const typed = ' José '.normalize('NFD');
    fireEvent.changeText(field, typed);
    expect(field).toHaveDisplayValue(typed);
    expect(form.getState().values).toEqual({ name: 'José' });

    fireEvent(field, 'blur');
    expect(field).toHaveDisplayValue('José');
  });

  it('takes new initial values when their content changes, and only then', () => {
    function Screen({ email }: { email: string }) {
      const form = useForm({ initialValues: { email }, followsInitialValues: true });
      return (
        <Form form={form}>
          <InputText testID="email" fieldPath={form.paths.email} />
        </Form>
      );
    }
    draw(<Screen email="" />);
    fireEvent.changeText(screen.getByTestId('email'), 'an');

    screen.rerender(<Screen email="" />);
    expect(screen.getByTestId('email')).toHaveDisplayValue('an');
    screen.rerender(<Screen email="bo@example.org" />);
    expect(screen.getByTestId('email')).toHaveDisplayValue('bo@example.org');
  });

  it('takes new initial values only where nothing was typed, if it keeps changes', () => {
    function Screen(initialValues: { name: string; email: string }) {
      const form = useForm({ initialValues, followsInitialValues: true, keepsChanges: true });
      return (
        <Form form={form}>
          <InputText testID="name" fieldPath={form.paths.name} />
          <InputText testID="email" fieldPath={form.paths.email} />
        </Form>
      );
    }
    draw(<Screen name="Ana" email="ana@example.org" />);
    fireEvent.changeText(screen.getByTestId('name'), 'Anna');

    screen.rerender(<Screen name="Ana" email="bo@example.org" />);
    expect(screen.getByTestId('name')).toHaveDisplayValue('Anna');
    expect(screen.getByTestId('email')).toHaveDisplayValue('bo@example.org');
  });

  it('is ticked after the caller has been notified', () => {
    const seen: boolean[] = [];
    const form: FormApi<{ travels: boolean }> = showForm(
      { initialValues: { travels: false } as { travels: boolean } },
      paths => (
        <InputCheckbox
          fieldPath={paths.travels}
          onCheck={() => seen.push(form.getState().values.travels)}
        />
      ),
    );

    fireEvent.press(screen.getByRole('checkbox'));

    expect(seen).toEqual([false]);
    expect(screen.getByRole('checkbox')).toBeChecked();
  });

  it('holds the key of the chosen item, and reports no choice that changes nothing', () => {
    const onChange = jest.fn();
    const form = showForm({ initialValues: { hour: 5 } }, paths => (
      <InputSelect
        fieldPath={paths.hour}
        data={[5, 6]}
        keyExtractor={hour => hour}
        labelExtractor={hour => `${hour}h`}
        onChange={onChange}
      />
    ));

    for (const label of ['5h', '6h']) {
      fireEvent.press(screen.getByRole('combobox'));
      fireEvent.press(screen.getByText(label));
    }

    expect(onChange.mock.calls).toEqual([[6]]);
    expect(form.getState().values).toEqual({ hour: 6 });
  });
});

it.each([
  ['clickable', { clickable: true }, 1],
  ['not clickable', {}, 0],
  ['clickable and disabled', { clickable: true, disabled: true }, 0],
])('a text field that is %s handles presses correctly', (_, props, presses) => {
  const onPress = jest.fn();
  draw(<InputText label="Départ" placeholder="Gare" onPress={onPress} {...props} />);

  fireEvent.press(screen.getByRole('button', { name: 'Départ , Gare , ' }));

  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('speaks a password only while it is shown', () => {
  draw(<InputPassword testID="password" value="s3cret" />);
  const spoken = () => screen.getByTestId('password').props.accessibilityLabel;
  expect(spoken()).not.toContain('s3cret');

  fireEvent.press(screen.getByRole('button'));

  expect(spoken()).toContain('s3cret');
});

it('stores a phone number without blanks', async () => {
  const onChangeText = jest.fn();
  draw(<InputText testID="phone" mask="phone" value="0612345678" onChangeText={onChangeText} />);

  fireEvent.changeText(await screen.findByDisplayValue('+33 6 12 34 56 78'), '+33 6 12 34 56 7');

  expect(onChangeText).toHaveBeenCalledWith('+3361234567');
});

it('counts on a greyed button and announces why, but not on a disabled one', () => {
  const onChange = jest.fn();
  draw(
    <InputStep
      value={9}
      onChange={onChange}
      plusButtonIsGrayedOut
      minusButtonIsDisabled
      accessibilityErrorLabel="Trop"
    />,
  );

  for (const actionName of ['increment', 'decrement'])
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });

  expect(onChange.mock.calls).toEqual([[10]]);
  expect(announced()).toEqual(['Trop', 'Trop']);
});

it('speaks the new count after an adjustment on Android, and after no other change', () => {
  jest.replaceProperty(platform, 'isANDROID', true);
  const stepper = (value: number) => <InputStep value={value} accessibilityLabel="Adulte" />;
  const { rerender } = draw(stepper(1));
  rerender(stepper(2));
  expect(announced()).toEqual([]);

  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  rerender(stepper(3));
  expect(announced()).toEqual(['3 Adulte']);
  jest.restoreAllMocks();
});

it('reports a switch once, when its animation has ended', async () => {
  const onChange = jest.fn();
  draw(<InputSwitch accessibilityLabel="Carte" onChange={onChange} />);

  fireEvent.press(screen.getByRole('switch'));
  await wait(200);
  fireEvent.press(screen.getByRole('switch'));
  expect(onChange).not.toHaveBeenCalled();
  await wait(1000);

  expect(onChange.mock.calls).toEqual([[true]]);
  expect(announced().slice(0, 2)).toEqual(['Carte, désactivé', 'Carte, activé']);
});
