import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { ModalActions } from '../../../../components/modals/ModalActions';
import { BadgeText, Link } from '../../../../DesignSystem';
import { useIntl } from '../../../../intl';

type Props = PropsWithChildren<{ isSending?: boolean; onCancel?(): void }>;

/** The button that goes on with a change, above the link that gives it up. */
export function ChangeActions({ children, isSending, onCancel }: Props) {
  const { t } = useIntl();
  const navigation = useNavigation();

  return (
    <ModalActions marginTop="s">
      {children}
      <Link centered disabled={isSending} onPress={onCancel ?? (() => navigation.goBack())}>
        {t('common.cancelChange')}
      </Link>
    </ModalActions>
  );
}

export function RequestFailed() {
  const { t } = useIntl();
  return (
    <BadgeText badgeType="error" marginTop="xs" label={t('common.modal.networkError.message')} />
  );
}
