import { useState } from 'react';
import { Fields } from '#app/components/contact/personFields';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { BaseExpandableBox } from '#app/design-system/folding/BaseExpandableBox';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { ShownPassenger } from '#app/routes';
import {
  AddButton,
  AddPanel,
  type FavouriteFormProps,
  FavouritesPage,
  useAddForm,
} from './AddPanel';
import { FirstPassengerFields, OtherPassengerFields, usePassengerChain } from './PassengerFields';
import { passengerTitleOf, type PassengerValues } from './passengerValues';

type FormProps = FavouriteFormProps<PassengerValues> & { initialValues: PassengerValues };

type Props = FormProps & {
  favouritePassengers: ShownPassenger[];
  handleUpdate(choice: { favouritePassenger: ShownPassenger; index: number }): void;
};

export function Passengers({ favouritePassengers, handleUpdate, ...props }: Props) {
  return (
    <FavouritesPage>
      <AddPassenger {...props} isFirst={favouritePassengers.length === 0} />
      {favouritePassengers.map((favouritePassenger, index) => (
        <PassengerCard
          key={index}
          passenger={favouritePassenger}
          onPress={() => handleUpdate({ favouritePassenger, index })}
        />
      ))}
    </FavouritesPage>
  );
}

function AddPassenger({ isFirst, initialValues, ...props }: FormProps & { isFirst: boolean }) {
  const { add, travelersTab: texts } = useIntl().t('favourites');
  const [isExpanded, setExpand] = useState(isFirst);
  const form = useAddForm(initialValues, props, () => setExpand(false));
  const chain = usePassengerChain();

  return (
    <AddPanel form={form} title={texts.title} info={texts.info}>
      <BaseExpandableBox
        noBlock
        subject={add}
        isExpanded={isExpanded}
        setExpand={setExpand}
        openedOnMount={isFirst}
        visibleContent={
          <Box marginTop="xs">
            <Fields>
              <FirstPassengerFields chain={chain} onFocus={() => setExpand(true)} />
            </Fields>
          </Box>
        }
      >
        <Fields>
          <OtherPassengerFields chain={chain} />
        </Fields>
        <AddButton label={add} />
      </BaseExpandableBox>
    </AddPanel>
  );
}

function PassengerCard({ passenger, onPress }: { passenger: ShownPassenger; onPress(): void }) {
  const edit = useIntl().t('favourites.edit');
  const name = passengerTitleOf(passenger);

  return (
    <TileCard
      contentLeft={<ColouredTile isSecondary icon="account48" minHeight={96} />}
      contentRight={{
        title: name,
        content: passenger.dateOfBirth,
        hasNoPaddingBottom: true,
        link: { name: edit, spoken: withPause(edit, name), onPress },
      }}
      onPress={onPress}
    />
  );
}
