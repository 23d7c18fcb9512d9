import { View } from 'react-native';
import { HTML } from '#app/design-system/html/HTML';
import { Icon, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize, useIsLargeType } from '#app/design-system/theme/textScale';
import { RequiredOptionsList } from '#app/design-system/travel/RequiredOptionsList';
import { useIntl } from '#app/intl';
import { PhysicalRemainingSeatsInfo } from '../PhysicalRemainingSeatsInfo';
import { isPlus } from '../packagesModel';
import {
  Band,
  CARD_RADIUS,
  CardBody,
  type PackageCardProps,
  PackageTitle,
  PricedHeader,
  RaisedCard,
  SelectButton,
} from './cardParts';

export function MainPackageCard(props: PackageCardProps) {
  return props.packageInfo.isPackageFull ? <FullCard {...props} /> : <OpenCard {...props} />;
}

function OpenCard(props: PackageCardProps) {
  const { packageInfo } = props;
  const { t } = useIntl();
  const { colors, font } = useTheme();
  const isRecommended = isPlus(packageInfo);
  const description = packageInfo.description?.join('');

  return (
    <RaisedCard>
      <PricedHeader
        packageInfo={packageInfo}
        color={isRecommended ? colors.secondary.main : colors.primary.main}
        badge={isRecommended ? <RecommendedBadge /> : null}
      />
      <CardBody>
        {description ? (
          <HTML
            source={{ html: description }}
            baseStyle={{
              textAlign: 'center',
              fontWeight: 'light',
              color: isRecommended ? colors.secondary.main : colors.common.black,
            }}
            tagsStyles={{
              p: { fontSize: font.size.xs, margin: 0 },
              strong: { fontSize: font.size.s },
            }}
          />
        ) : null}
        {packageInfo.requiredOptions?.length ? (
          <RequiredOptionsList
            title={t('packageSelection.requiredOptionsTitle')}
            requiredOptions={packageInfo.requiredOptions}
            productFamilyId={packageInfo.productFamilyId}
            overrideQuantity={1}
          />
        ) : null}
        <SelectButton {...props} secondary={isRecommended} />
      </CardBody>
      <PhysicalRemainingSeatsInfo physicalRemainingSeats={packageInfo.physicalRemainingSeats} />
    </RaisedCard>
  );
}

function RecommendedBadge() {
  const { t } = useIntl();
  const { colors, variant } = useTheme();
  // The yellow of the high-contrast theme is a dark one.
  const color = variant === 'contrast' ? colors.common.white : colors.common.black;

  return (
    <Tab style={useIsLargeType() ? ABOVE_THE_HEADER : undefined}>
      <Icon name="star20" size={20} color={color} />
      <Text weight={500} color={color} style={useCappedSize('xs')}>
        {t('packageSelection.recommendedText')}
      </Text>
    </Tab>
  );
}

function FullCard({ packageInfo }: PackageCardProps) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;

  return (
    <View>
      <Band $color={grey.darkBackground}>
        <PackageTitle packageInfo={packageInfo} />
      </Band>
      <OutlinedBody>
        <Text centered weight={500} color={grey.darker}>
          {t('packageSelection.full')}
        </Text>
      </OutlinedBody>
    </View>
  );
}

// In large type the name and the price leave no room for the badge between them.
const ABOVE_THE_HEADER = {
  position: 'absolute',
  top: 4,
  right: 16,
  flexDirection: 'row',
  gap: 4,
} as const;

const Tab = styled.View`
  align-self: flex-start;
  align-items: center;
  margin-top: -20px;
  padding: 6px ${activeTheme.spaces.xxs}px;
  border-radius: 6px;
  background-color: ${activeTheme.colors.tertiaryYellow.main};
`;

const OutlinedBody = styled(CardBody)`
  border: 1px solid ${activeTheme.colors.grey.darkBackground};
  border-bottom-left-radius: ${CARD_RADIUS}px;
  border-bottom-right-radius: ${CARD_RADIUS}px;
`;
