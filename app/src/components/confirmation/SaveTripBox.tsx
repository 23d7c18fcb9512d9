import { type CartDetailsTypes, Validators } from '@zenta/core';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { Button } from '#app/design-system/buttons/Button';
import { Form, useForm } from '#app/design-system/form/Form';
import { useFieldAboveKeyboard } from '#app/design-system/form/useFieldChain';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { InputText } from '#app/design-system/inputs/InputText';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Values = { name: string };

export type SaveTripProps = {
  outboundRecap?: CartDetailsTypes.CartInfos;
  initialValues?: Values;
  /** The button is busy until the returned promise has settled. */
  handleSubmit(values: Values): unknown;
  isTripSaved?: boolean;
  savedTrip?: Values;
};

/** Offers to keep the trip among the customer's favourites. */
export function SaveTripBox(props: SaveTripProps) {
  const { outboundRecap, isTripSaved, savedTrip } = props;
  const { origin, destination } = outboundRecap ?? {};
  const texts = useIntl().t('favourites.tripsTab.confirmationPage');

  return (
    <Panel paddingHorizontal="xs" paddingVertical="s">
      <SectionHeader title={texts.title} />
      <TileCard
        contentLeft={<ColouredTile isSecondary icon="journey48" />}
        contentRight={{
          title: isTripSaved ? savedTrip?.name : undefined,
          content: (
            <Stations centeredAlign wrapped>
              <Text>{origin?.synonym || origin?.name}</Text>
              <Icon name="arrowDouble16" style={TURNED} />
              <Text>{destination?.synonym || destination?.name}</Text>
            </Stations>
          ),
        }}
      />
      <Box marginTop="s">
        {isTripSaved ? (
          <Text centered role="status">
            {texts.congratulationText}
          </Text>
        ) : (
          <NameForm {...props} />
        )}
      </Box>
    </Panel>
  );
}

function NameForm({ initialValues = { name: '' }, handleSubmit }: SaveTripProps) {
  const { t } = useIntl();
  const form = useForm<Values>({
    initialValues,
    validate: Validators.user.userFavouriteJourneys,
    onSubmit: values => handleSubmit(values),
  });

  return (
    <Form form={form}>
      <InputText
        {...useFieldAboveKeyboard()}
        fieldPath={form.paths.name}
        {...t('favourites.tripsTab.nameInput')}
        autoComplete="off"
        canSubmitWithReturnKey
      />
      <Row centeredContent marginTop="s">
        <Button
          submit
          secondary
          loadingIsManagedByForm
          label={t('common.cta.add')}
          accessibilityLabel={t('favourites.add')}
        />
      </Row>
    </Form>
  );
}

const TURNED = { transform: [{ rotate: '90deg' }] };

const Panel = styled(Box)`
  background-color: ${activeTheme.colors.common.white};
`;

const Stations = styled(Row)`
  column-gap: ${activeTheme.spaces.xxs}px;
`;
