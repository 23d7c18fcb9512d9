import type { APITypes } from '@zenta/core';
import type { Path } from '#app/design-system/form/paths';
import { useField } from '#app/design-system/form/useField';
import { InputText } from '#app/design-system/inputs/InputText';
import { useModalNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';

export type Communities = APITypes.FamilyCardInfo['communityCodes'];

type Props = { fieldPath: Path<string | undefined>; codes?: Communities };

/** The community that issued a passenger's large-family card. */
export function CommunityCodeField({ fieldPath, codes }: Props) {
  const { label, placeholder } = useIntl().t('form.communityCode');
  const { navigate } = useModalNavigation();
  const { value: code, setValue } = useField(fieldPath);
  const name = codes?.find(community => community.code === code)?.label ?? code;

  const openPicker = () =>
    navigate('CcaaSelectModal', {
      selectedCode: code && name ? { code, name } : undefined,
      handleCodeChange: community => setValue(community.code),
    });

  return (
    <InputText
      clickable
      requiredLabel
      fieldPath={fieldPath}
      label={label}
      placeholder={placeholder}
      value={name}
      rightIcon="arrowRight16"
      onPress={openPicker}
    />
  );
}
