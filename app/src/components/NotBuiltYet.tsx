import { useRoute } from '@react-navigation/native';
import { Modal } from '../design-system/modal/Modal';
import { Box, Image, Text } from '../design-system/primitives';
import styled, { activeTheme } from '../design-system/styling';

/** Holds the place of a screen that is still to come, under the name of its route. */
export function NotBuiltYet() {
  return (
    <Page padding="s">
      <Image name="illuChefdebord" size={130} />
      <Text role="heading" size="l" weight={500}>
        {useRoute().name}
      </Text>
    </Page>
  );
}

export function NotBuiltYetPage() {
  return (
    <Modal fullScreen>
      <NotBuiltYet />
    </Modal>
  );
}

export function NotBuiltYetModal() {
  return (
    <Modal title={useRoute().name} headImageName="illuChefdebord">
      {null}
    </Modal>
  );
}

const Page = styled(Box)`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${activeTheme.spaces.xs}px;
  background-color: ${activeTheme.colors.grey.background};
`;
