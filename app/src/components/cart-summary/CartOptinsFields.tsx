import { Constants, type SaleTypes } from '@zenta/core';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { useFieldPaths } from '#app/design-system/form/Form';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { Link } from '#app/design-system/links/Link';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type TermsValues = SaleTypes.CommercialOptins & { acknowledged: boolean };

export function CartOptinsFields({ showOptins }: { showOptins: boolean }) {
  const texts = useIntl().t('contactForm.terms');
  const { common, grey } = useTheme().colors;
  const paths = useFieldPaths<TermsValues>();
  const conditions = {
    href: Constants.URLS.TERMS_AND_CONDITIONS,
    webviewTitle: texts.conditions,
    children: texts.conditions,
  };

  return (
    <>
      {showOptins ? (
        <>
          <Box marginBottom="xs">
            <InputCheckbox fieldPath={paths.acceptedCommercialInfos} text={texts.approval} />
          </Box>
          <Box marginBottom="xs">
            <InputCheckbox fieldPath={paths.refusedCommercialInfos} text={texts.refusal} />
          </Box>
        </>
      ) : null}
      <RepeatedLink>
        <Link {...conditions} />
      </RepeatedLink>
      <InputCheckbox
        fieldPath={paths.acknowledged}
        accessibilityLabel={`${texts.acknowledgement.trim()} ${texts.conditions}`}
        ignoreNestedAccessibilityElement
      >
        {isChecked => (
          <Text weight="medium" color={isChecked ? common.black : grey.darker}>
            {texts.acknowledgement}
            <Link {...conditions} asText disableAccessibility />
          </Text>
        )}
      </InputCheckbox>
    </>
  );
}
