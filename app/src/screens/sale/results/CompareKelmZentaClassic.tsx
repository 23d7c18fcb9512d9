import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '../../../components/modals/ModalActions';
import { CompareKelmHighSpeedClassic } from '../../../components/results/CompareKelmHighSpeedClassic';
import { Button } from '../../../design-system/buttons/Button';
import { plainTextOf } from '../../../design-system/html/htmlLayout';
import { parseHtml } from '../../../design-system/html/parseHtml';
import { Modal } from '../../../design-system/modal/Modal';
import { useModalNavigation } from '../../../design-system/navigation';
import { useTheme } from '../../../design-system/styling';
import { useIntl } from '../../../intl';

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
