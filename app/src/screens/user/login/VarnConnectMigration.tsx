import { useVarnCreateAccountPopup } from '#app/components/account/useCreateAccount';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useTextScale } from '#app/design-system/theme/textScale';
import { Button, Modal } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

/** Invites the customer to move a password account to the single sign-on. */
export function VarnConnectMigration({ route: { params } }: ModalProps<'VarnConnectMigration'>) {
  const texts = useIntl().t('common.modal.varnConnect');
  const { common, primary } = useTheme().colors;
  const discSize = 28 * useTextScale();
  const modals = useModalNavigation();
  const openPage = useVarnCreateAccountPopup();
  const fail = () => modals.navigate('FailedModal', { isAccountCreation: true });
  const activate = () => openPage(params.migrateConnectUrl, fail);

  return (
    <Modal
      title={texts.activateIdentifierTitle}
      titleColor={primary.main}
      headIconNames={['walkingFunnyPhone']}
      iconProps={{ width: 104, height: 104 }}
    >
      <Text size="s">{texts.description}</Text>
      <Box marginVertical="xxs">
        {[texts.step1, texts.step2].map((step, index) => (
          <Row key={step} accessible centeredAlign marginVertical="xxs">
            <Disc style={{ width: discSize, height: discSize }}>
              <Text weight="bold" color={common.white}>
                {index + 1}
              </Text>
            </Disc>
            <Step weight={500}>{step}</Step>
          </Row>
        ))}
      </Box>
      <Text size="s">{texts.info}</Text>
      <ModalActions marginTop="s">
        <Button label={texts.confirmLabel} onPress={activate} />
      </ModalActions>
    </Modal>
  );
}

const Disc = styled.View`
  align-items: center;
  justify-content: center;
  border-radius: 100px;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Step = styled(Text)`
  flex: 1;
  margin-left: ${activeTheme.spaces.xs}px;
`;
