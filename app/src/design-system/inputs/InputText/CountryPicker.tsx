import { useMemo } from 'react';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ChoiceList } from '../ChoiceList';
import { countriesIn, type Country, type CountryCode, dialCodeOf, flagOf } from './countries';

type Props = { selected: CountryCode; onChoose(code: CountryCode): void };

export function CountryPicker({ selected, onChoose }: Props) {
  const { t, getCurrentLocale } = useIntl();
  const locale = getCurrentLocale();
  const countries = useMemo(() => countriesIn(locale), [locale]);

  return (
    <ChoiceList
      data={countries}
      keyExtractor={country => country.code}
      labelExtractor={({ code, name }) => `${name} ${dialCodeOf(code)}`}
      renderItem={country => <CountryLine {...country} />}
      selectedKey={selected}
      searchPlaceholder={t('common.accessibility.enterCountryName')}
      onChange={country => onChoose(country.code)}
    />
  );
}

function CountryLine({ code, name }: Country) {
  return (
    <Row centeredAlign>
      <Text aria-hidden size="l">
        {flagOf(code)}
      </Text>
      <Name>{name}</Name>
      <DialCode>{dialCodeOf(code)}</DialCode>
    </Row>
  );
}

const Name = styled(Text)`
  flex: 1;
  margin-horizontal: ${activeTheme.spaces.xs}px;
`;

const DialCode = styled(Text)`
  color: ${activeTheme.colors.grey.darker};
`;
