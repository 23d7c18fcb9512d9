import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { Button, HTML, Modal } from '#app/DesignSystem';
import type { ModalProps } from '#app/routes';
import { useHtmlStyles, useUpdate } from './update';

export function UpdateWithoutForcingModal({ navigation }: ModalProps<'UpdateWithoutForcingModal'>) {
  const { texts, version, openStorePage } = useUpdate();
  const htmlStyles = useHtmlStyles();
  const news = useSelector(Store.Sale.selectors.blocCmsBlockSelector('MAJ_FACULTATIF'));

  return (
    <Modal
      noClose
      title={texts.cta}
      headImageName="illuChefdebord"
      headBackgroundName="ovalBackground"
    >
      <Text centered>{texts.subtitle}</Text>
      {news ? (
        <Box marginTop="xs">
          <HTML source={{ html: news.content }} {...htmlStyles} />
        </Box>
      ) : null}
      <ModalActions marginTop="s" marginBottom="xs">
        <Button testID="update" label={texts.cta} onPress={openStorePage} />
        <Button
          testID="continue"
          outlined
          label={texts.continue}
          onPress={() => navigation.goBack()}
        />
      </ModalActions>
      <Text centered size="s">{`(${version})`}</Text>
    </Modal>
  );
}
