import { Box } from '#app/design-system/primitives';
import {
  BabyPassengerCard,
  CarbonFootprint,
  DetailsInfo,
  OfferInfo,
  RequiredOptionsList,
  StrikethroughText,
} from '#app/DesignSystem';
import { Page, Shelf, Specimen } from '#app/gallery/Specimen';
import { useIntl } from '#app/intl';

const OPTIONS = [
  { name: 'bagage à main', productCode: 'BAGM', quantity: 1 },
  { name: 'bagage cabine', productCode: 'BAGC', quantity: 1 },
  { name: 'Choix de la place', productCode: 'ADD_SEATPLUS_GLOB', quantity: 1 },
  { name: 'Wi-Fi', productCode: 'ADD_WIPLUS_GLOB', quantity: 1 },
  { name: 'Coupe-file', productCode: 'OTHER', quantity: 1 },
];

export function TravelPage() {
  const texts = useIntl().t('compareServiceType');

  return (
    <Page>
      <Specimen title="StrikethroughText">
        <Shelf>
          <StrikethroughText text="10:42" />
          <StrikethroughText text="10:57" originalText="10:42" orientation="row" />
          <StrikethroughText
            text="10:57"
            originalText="10:42"
            orientation="column"
            colorTheme="tertiaryYellow"
          />
          <StrikethroughText text="10:57" originalText="10:42" orientation="row" isSmall />
          <StrikethroughText text="10:42" isDeletedOnly />
        </Shelf>
      </Specimen>
      <Specimen title="DetailsInfo">
        <DetailsInfo
          label="Adulte"
          count={2}
          price={{ amount: 38 }}
          subLabels={['Tarif essentiel', '']}
        />
        <DetailsInfo
          label={{ name: 'Pack Plus', color: 'secondary', iconName: 'seat24' }}
          price="Inclus"
          priceColor="secondary"
        />
        <DetailsInfo
          label="Bagage supplémentaire"
          emphasis="tertiary"
          count={12}
          price={{ amount: 12.5 }}
        />
        <DetailsInfo
          label="Places"
          subLabels={[
            {
              identity: 'Ada Morel',
              seats: [
                {
                  origin: { name: 'Paris' },
                  destination: { name: 'Melun' },
                  seat: 'Voiture 3, place 41',
                },
                {
                  origin: { name: 'Melun' },
                  destination: { name: 'Dijon' },
                  seat: 'Voiture 1, place 12',
                },
              ],
            },
          ]}
        />
        <DetailsInfo
          label="Total"
          emphasis="primary"
          priceColor="primary"
          price={{ amount: 50.5, weight: 'bold' }}
        />
      </Specimen>
      <Specimen title="CarbonFootprint">
        <CarbonFootprint messageCo2="1,7 kg par voyageur" />
        <CarbonFootprint />
      </Specimen>
      <Specimen title="RequiredOptionsList">
        <RequiredOptionsList
          title="Compris dans votre billet"
          requiredOptions={OPTIONS.slice(0, 2)}
        />
        <RequiredOptionsList
          productFamilyId="PLUS"
          overrideQuantity={3}
          requiredOptions={OPTIONS}
        />
      </Specimen>
      <Specimen title="OfferInfo">
        <OfferInfo
          offer="classic-speed"
          name={texts.classicSpeedName}
          description={texts.classicSpeedDescription}
          image="classicSpeedTrain"
          itemsDescriptionKeys={['newDestinations', 'fixedPrice']}
          itemDescriptionIcons={['destination24', 'euro24']}
        />
        <OfferInfo
          offer="high-speed"
          name={texts.highSpeedName}
          description={texts.highSpeedDescription}
          image="zentaTrainWithFloors75"
          itemsDescriptionKeys={['fastTravel', 'chooseSeat']}
          itemDescriptionIcons={['time24', 'seat24']}
        />
      </Specimen>
      <Specimen title="BabyPassengerCard">
        <Box>
          <BabyPassengerCard bookingBabyCount={2} />
        </Box>
      </Specimen>
    </Page>
  );
}
