import { useState } from 'react';
import { Box, Icon, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { IconSet, ItemList, ScrollView } from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

const CARDS = ['Aucune carte', 'Carte famille nombreuse', 'Carte militaire'];

export function ListsPage() {
  const { primary, secondary } = useTheme().colors;
  const [card, setCard] = useState(CARDS[0]);

  return (
    <Page>
      <Items />
      <Specimen title="ItemList, as choices">
        <Box>
          {CARDS.map(name => (
            <ItemList
              key={name}
              value={name}
              withRadio
              isRadioSelected={name === card}
              selected={name === card}
              onPress={() => setCard(name)}
            />
          ))}
        </Box>
      </Specimen>
      <Specimen title="IconSet">
        <IconSet icons={['bag16', 'wifi16', 'seat16']} />
        <IconSet icons={['bag24', 'pet24', 'prise24']} size={24} spacing={8} color={primary.main} />
      </Specimen>
      <Specimen title="ScrollView, with more below">
        <Box style={{ height: 120 }}>
          <ScrollView withBottomIndicator backgroundBounceTopColor={secondary.light}>
            {Array.from({ length: 12 }, (_, index) => (
              <Text key={index}>Voiture {index + 1}</Text>
            ))}
          </ScrollView>
        </Box>
      </Specimen>
    </Page>
  );
}

function Items() {
  const { primary, secondary } = useTheme().colors;
  const [shown, report] = useReport();

  return (
    <Specimen title="ItemList">
      <Box>
        <ItemList value="Only a value" />
        <ItemList
          value="Paris Sud"
          subtitle="Île-de-France"
          iconName="station16"
          onPress={() => report('station pressed')}
        />
        <ItemList
          value="Lyon Centre"
          iconName="destination24"
          iconSize="big"
          selected
          badge="Nouveau"
        />
        <ItemList
          value="Mes favoris"
          iconName="favorite16"
          rightElement={<Icon name="trash16" />}
          onPress={() => report('favourites pressed')}
        />
        <ItemList
          value="Bagage supplémentaire"
          isBold
          iconName="bagXl48"
          iconSize="extraLarge"
          iconColor={primary.main}
          iconFillColor={secondary.main}
          iconBackgroundColor={primary.light}
          info="Jusqu'à 30 kg"
          infoHtml="<p>Rangé <strong>près de vous</strong></p>"
          priceInfo="5 € par trajet"
          onPressIconInfo={() => report('information pressed')}
        />
        <ItemList
          value="Adulte"
          isAddPassenger
          iconName="adult16"
          info="12 ans et plus"
          priceInfo="19 €"
          isColor
        />
        <ItemList value="Animal" iconName="pet16" errorLabel="Deux animaux au plus." border="none">
          <Text size="s">Any content below</Text>
        </ItemList>
      </Box>
      {shown}
    </Specimen>
  );
}
