import { ModalActions } from '../../../components/modals/ModalActions';
import { Button, Modal } from '../../../DesignSystem';
import { Box, Row, Text } from '../../../design-system/primitives';
import styled from '../../../design-system/styling';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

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
