import { settings } from '@zenta/core';
import { useCallback, useState } from 'react';
import { InputText } from '#app/design-system/inputs/InputText';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import {
  Badge,
  BadgeText,
  BoardingReminder,
  Button,
  InfoBubble,
  InfoNotice,
  Notification,
  Toast,
  Tooltip,
} from '#app/DesignSystem';
import { Page, Shelf, Specimen } from '#app/gallery/Specimen';

export function NoticesPage() {
  const [isToastOpen, setToastOpen] = useState(false);

  return (
    <>
      <Page>
        <Specimen title="Toast">
          <Button outlined label="Show the toast" onPress={() => setToastOpen(true)} />
        </Specimen>
        <Tooltips />
        <Badges />
        <Specimen title="InfoNotice">
          <InfoNotice />
          <InfoNotice delay={5} when="arrival" />
          <InfoNotice delay={20} message="un arbre est tombé sur la voie." />
          <InfoNotice hasIntermediaryDisruption messageTitle="Arrêt supprimé" />
          <InfoNotice isCorrespondanceDelayed noHorizontalPadding />
          <InfoNotice blocked />
        </Specimen>
        <Specimen title="InfoBubble and BoardingReminder" ground="page">
          <Box>
            <InfoBubble infoText="Vos billets sont disponibles quatre jours avant le départ." />
            <BoardingReminder boardingInfo="Présentez-vous 30 minutes avant le départ." />
          </Box>
        </Specimen>
        <Notifications />
      </Page>
      <Toast
        icon="seatMapSeat48"
        title="Vos places ont changé"
        description="Un autre voyageur vient de choisir la place 42. Nous vous en proposons une autre."
        isOpen={isToastOpen}
        onClose={() => setToastOpen(false)}
      />
    </>
  );
}

function Tooltips() {
  const [isShown, setShown] = useState(false);
  const hide = useCallback(() => setShown(false), []);

  return (
    <Specimen title="Tooltip">
      <InputText label="Nom" />
      <Box style={{ minHeight: isShown ? 180 : 0 }}>
        <Button outlined label="Show the tooltip" onPress={() => setShown(true)} />
        {isShown ? (
          <Tooltip
            top={10}
            hasNegativeLeftMargin
            messages={['Le nom de votre pièce d’identité.', 'Il sera vérifié à bord.']}
            onClose={hide}
          />
        ) : null}
      </Box>
    </Specimen>
  );
}

function Badges() {
  const { common, primary, secondary } = useTheme().colors;

  return (
    <Specimen title="Badge and BadgeText">
      <Shelf>
        <Badge />
        <Badge small uppercase label="Small" color={primary.main} backgroundColor={primary.light} />
        <Badge label="Normal" color={common.white} />
        <Badge large label="Large" backgroundColor={secondary.main} />
      </Shelf>
      <BadgeText label="Votre place est réservée pendant 15 minutes." />
      <BadgeText badgeType="success" label="Votre bon d'achat a été ajouté." />
      <BadgeText badgeType="warning" size="s" label="Il ne reste que trois places à ce prix." />
      <BadgeText
        badgeType="error"
        scrollOnMount={false}
        label="Cette adresse e-mail n'est pas valide."
      />
      <BadgeText noBorder paddingTop="xxs">
        <Text weight="medium">Any content</Text>
      </BadgeText>
    </Specimen>
  );
}

function Notifications() {
  const ours = `https://${settings.DEEP_LINKING_DOMAIN.toUpperCase()}`;
  const message = { date: '12/05/2027', content: 'Votre train partira de la voie 12.' };

  return (
    <Specimen title="Notification" ground="page">
      <Box>
        <Notification {...message} title="Without a link, and with a title too long for its line" />
        <Notification {...message} title="Into the app" link={`${ours}/booking?action=tickets`} />
        <Notification {...message} title="To no screen" link={`${ours}/unknown`} />
        <Notification {...message} title="Outside" link="https://elsewhere.example/booking" />
      </Box>
    </Specimen>
  );
}
