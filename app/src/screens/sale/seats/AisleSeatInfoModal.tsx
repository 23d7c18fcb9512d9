import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const BULLET = '•  ';

export function AisleSeatInfoModal({ navigation }: ModalProps<'AisleSeatInfoModal'>) {
  const texts = useIntl().t('common.modal.aisleSeatInfo');

  return (
    <Modal noClose title={texts.title} headImageName="illuCorridorBench">
      <Text>{texts.description.join('\n')}</Text>
      <Box marginTop="xs" marginBottom="xxs">
        <Text role="heading" weight={500}>
          {texts.question}
        </Text>
      </Box>
      <Text>{texts.answerTitle}</Text>
      {texts.answers.map(answer => (
        <Row key={answer} marginTop="xxxs">
          <Text aria-hidden>{BULLET}</Text>
          <Answer>{answer}</Answer>
        </Row>
      ))}
      <ModalActions marginTop="s">
        <Button label={texts.close} onPress={() => navigation.goBack()} />
      </ModalActions>
    </Modal>
  );
}

const Answer = styled(Text)`
  flex: 1;
`;
