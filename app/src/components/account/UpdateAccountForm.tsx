import { Constants } from '@zenta/core';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Button } from '#app/design-system/buttons/Button';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { FormFoot, FormPage } from './FormPage';
import { OptinCheckboxes } from './OptinCheckboxes';
import { ProfileInputs } from './ProfileInputs';
import { type ProfileValues, profileValuesOf, type ShownAccount } from './profileValues';
import { type AccountFormProps, useAccountForm } from './useAccountForm';

const { URLS } = Constants;

type Props = AccountFormProps<ProfileValues> & {
  account?: ShownAccount;
  handleUpdatePassword(): void;
};

export function UpdateAccountForm({ account, ...props }: Props) {
  const { accountUpdate: texts, menu } = useIntl().t('user');
  const form = useAccountForm(profileValuesOf(account), { ...props, keepsChanges: true });

  return (
    <FormPage form={form} icon="account48" title={menu.myInformation}>
      {account?.updatable?.isUpdatableRestricted ? <Restriction account={account} /> : null}
      <ProfileInputs account={account} />
      <OptinCheckboxes />
      <FormFoot>
        <Button submit big block label={texts.save} loading={props.submitting} />
        <Button
          big
          block
          outlined
          label={texts.updatePassword}
          onPress={props.handleUpdatePassword}
        />
        <Link centered href={URLS.DELETE_ACCOUNT} webviewTitle={texts.deleteAccount}>
          {texts.deleteAccount}
        </Link>
      </FormFoot>
    </FormPage>
  );
}

/** Says where the details that are locked here can be changed. */
function Restriction({ account }: { account: ShownAccount }) {
  const [before, link, after] = useIntl().t('user.accountUpdate.restrictedUpdate');
  const isMigrated = account.externalReferences?.accountStatus === 'MIGRATED';
  const href = isMigrated ? URLS.DEDICATED_YEB_LINK : URLS.FAQ_LINK;

  return (
    <BadgeText badgeType="neutral" paddingTop="xxs" paddingBottom="xxs">
      <Text size="s">
        {before}
        <Link asText hideZentaHeader size="s" href={href}>
          {link}
        </Link>
        {after}
      </Text>
      <RepeatedLink>
        <Link hideZentaHeader href={href}>
          {link}
        </Link>
      </RepeatedLink>
    </BadgeText>
  );
}
