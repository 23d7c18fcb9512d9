import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { Row, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Button, InputSelect, Link, Modal, ScrollableContainer } from '#app/DesignSystem';
import { Page, Specimen } from '#app/gallery/Specimen';

const SENTENCE =
  'Votre réservation est gardée pendant quinze minutes. Passé ce délai, les places sont remises en vente.';
const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><circle cx="1" cy="1" r="1" fill="#E60075"/></svg>')}`;

function Message({ sentences = 1 }) {
  const { goBack } = useNavigation();

  return (
    <>
      <Text centered>{Array(sentences).fill(SENTENCE).join('\n\n')}</Text>
      <Row centeredContent marginTop="s" marginBottom="xs">
        <Button label="J'ai compris" onPress={goBack} />
      </Row>
      <Link centered size="s" href="https://zenta.example/help">
        En savoir plus
      </Link>
    </>
  );
}

function WithAddressAndBadge() {
  const { secondary } = useTheme().colors;

  return (
    <Modal
      title="Option Flex"
      titleColor={secondary.main}
      headImageUrl={PICTURE}
      badge="Nouveau"
      badgeLarge
      badgeColor={secondary.main}
      withGoBackIcon
    >
      <Message />
    </Modal>
  );
}

function WithChoice() {
  const [floor, setFloor] = useState<string>();

  return (
    <Modal title="Votre place">
      <InputSelect
        label="Étage"
        placeholder="Choisir"
        data={['En bas', 'À l’étage']}
        keyExtractor={String}
        labelExtractor={String}
        selectedValue={floor}
        onChange={setFloor}
      />
    </Modal>
  );
}

/** Each is a route of the gallery. */
export const MODALS = {
  'With icons': () => (
    <Modal title="Vos bagages" headIconNames={['bag48', 'bagXl48']}>
      <Message />
    </Modal>
  ),
  'Without a title': () => (
    <Modal name="Untitled" headIconNames={['time48']}>
      <Message />
    </Modal>
  ),
  'With a badge': WithAddressAndBadge,
  'With a choice': WithChoice,
  'Not to be closed': () => (
    <Modal
      noClose
      title="Mettre à jour"
      headImageName="illuChefdebord"
      headBackgroundName="ovalBackground"
    >
      <Message />
    </Modal>
  ),
  'With a long text': () => (
    <Modal title="Conditions" noTopSpace>
      <Message sentences={14} />
    </Modal>
  ),
  'Full screen': () => (
    <Modal fullScreen withGoBackIcon title="Gare de départ">
      <ScrollableContainer padding="xs">
        <Message />
      </ScrollableContainer>
    </Modal>
  ),
};

export function ModalsPage() {
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();

  return (
    <Page>
      <Specimen title="Modal">
        {Object.keys(MODALS).map(name => (
          <Button key={name} block outlined label={name} onPress={() => navigate(name)} />
        ))}
      </Specimen>
    </Page>
  );
}
