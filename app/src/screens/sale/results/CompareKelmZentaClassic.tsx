import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { plainTextOf } from '#app/design-system/html/htmlLayout';
import { parseHtml } from '#app/design-system/html/parseHtml';
import { useTheme } from '#app/design-system/styling';
import { Button, Modal } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { CompareKelmHighSpeedClassic } from '#app/ScreenContents';

export function CompareKelmZentaClassic() {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const badgeHtml = useSelector(Store.Sale.selectors.packKelmNewBlocCmsSelector) ?? '';

  function acknowledge() {
    dispatch(Store.UserFlags.actions.setHasShownComparisonOfferModal());
    modals.goBack();
  }

  return (
    <Modal
      noClose
      title={t('compareServiceType.subtitle')}
      badge={parseHtml(badgeHtml).map(plainTextOf).join('')}
      badgeColor={secondary.main}
      badgeLarge
    >
      <CompareKelmHighSpeedClassic />
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={acknowledge} />
      </ModalActions>
    </Modal>
  );
}
