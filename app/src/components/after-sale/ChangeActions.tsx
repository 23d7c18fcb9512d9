import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Link } from '#app/design-system/links/Link';
import { useIntl } from '#app/intl';

type Props = PropsWithChildren<{ isSending?: boolean; onCancel?(): void }>;

/** The foot of a modal: the button that goes on with a change, above the link that gives it up. */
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
