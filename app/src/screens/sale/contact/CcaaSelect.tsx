import { Store } from '@zenta/core';
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MissingData } from '#app/components/failures/MissingData';
import { InputSearch, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { CommunityCode, ModalProps } from '#app/routes';

const { selectors } = Store.FamilyCardInfo;

/** Picks the community that issued a large-family card. */
export function CcaaSelect({ navigation, route: { params } }: ModalProps<'CcaaSelectModal'>) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const codes = useSelector(selectors.communityCodesSelector);
  const status = useSelector(selectors.statusSelector);
  const communities = useMemo(
    () => codes.map(({ code, label }) => ({ code, name: label })),
    [codes],
  );

  const isEmpty = codes.length === 0;
  useEffect(
    () => void dispatch(Store.ReferenceData.actions.loadMissing('familyCardInfo')),
    [dispatch],
  );

  const choose = (community: CommunityCode) => {
    params.handleCodeChange(community);
    navigation.goBack();
  };

  return (
    <Modal fullScreen title={t('form.communityCode.label')}>
      <InputSearch
        problem={isEmpty && status === 'error' ? <MissingData name="familyCardInfo" /> : undefined}
        hideGeolocation
        placeholder={t('form.communityCode.placeholder')}
        noDataTranslation={t('contactForm.noResult')}
        data={communities}
        selectedItem={params.selectedCode}
        isLoading={isEmpty ? status === 'loading' : false}
        onChange={choose}
      />
    </Modal>
  );
}
