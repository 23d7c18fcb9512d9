import { Box, Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

/** A resold seat comes without the pets of the search. */
export function PetNotice({ nbAnimal }: { nbAnimal?: number }) {
  const { t } = useIntl();
  if (!nbAnimal) return null;

  return (
    <Box marginTop="xs">
      <Text size="s">{t('common.animalNotIncludedInfo')}</Text>
    </Box>
  );
}
