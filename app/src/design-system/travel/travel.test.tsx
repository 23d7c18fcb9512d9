import { screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { DetailsInfo } from './DetailsInfo';
import { RequiredOptionsList } from './RequiredOptionsList';

it.each([
  ['luggage with its number', 'BAGC', undefined, '1 sac'],
  ['luggage with the number that replaces its own', 'BAGC', 3, '3 sac'],
  ['luggage with its own number in place of 0', 'BAGM', 0, '1 sac'],
  ['a seat by its name alone', 'ADD_SEATPLUS_GLOB', 3, 'sac'],
  ['an unknown product by its name alone', 'constructor', 3, 'sac'],
])('lists %s', (_, productCode, overrideQuantity, label) => {
  const requiredOptions = [{ name: 'sac ', productCode, quantity: 1 }];
  draw(
    <RequiredOptionsList requiredOptions={requiredOptions} overrideQuantity={overrideQuantity} />,
  );

  expect(screen.getByLabelText(`élément 1 sur 1 : ${label}`)).toHaveTextContent(label);
});

it('writes the line of a price without a count of 0 or empty sub-lines', async () => {
  draw(<DetailsInfo label="Adulte" count={0} price={{ amount: 12.5 }} subLabels={['', 'Aller']} />);

  const texts = (await screen.findAllByRole('text')).map(({ children }) => children.join(''));
  expect(texts).toEqual(['Adulte', '12,5€', 'Aller']);
});
