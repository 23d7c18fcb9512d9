import type { TextStyle } from 'react-native';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { HTML } from '#app/design-system/html/HTML';
import { Icon, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import {
  type BenchBlock,
  benchBlocks,
  isBench,
  isPlus,
  type TrainOfJourney,
} from '../packagesModel';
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

type Props = PackageCardProps & {
  segments: readonly TrainOfJourney[];
  displayAisleSeatInfoModal(): void;
};

export function BenchPackageCard(props: Props) {
  const { packageInfo, onSelectPackage } = props;
  const { primary } = useTheme().colors;
  if (packageInfo.isPackageFull) return <FullCard {...props} />;

  const blocks = benchBlocks(packageInfo, props.segments);

  return (
    <RaisedCard>
      <PricedHeader packageInfo={packageInfo} color={primary.main} />
      <CardBody>
        {blocks.length === 0 ? <WholeJourney {...props} /> : null}
        {blocks.map(block => (
          <Stretch key={block.serviceIdentifier} {...props} block={block} />
        ))}
        <SelectButton packageInfo={packageInfo} onSelectPackage={onSelectPackage} />
      </CardBody>
    </RaisedCard>
  );
}

function WholeJourney({ packageInfo, displayAisleSeatInfoModal }: Props) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const description = packageInfo.description?.join('<br>');

  return (
    <Block>
      <CentredLine>
        <Icon
          accessible
          name="banquette24"
          size={24}
          accessibilityLabel={t('common.modal.aisleSeatInfo.title')}
        />
        <Name weight={500}>{packageInfo.name}</Name>
        <IconButton
          icon="info24"
          size={24}
          color={primary.main}
          accessibilityLabel="Info"
          onPress={displayAisleSeatInfoModal}
        />
      </CentredLine>
      {description ? <Description html={description} textAlign="center" /> : null}
    </Block>
  );
}

function Stretch({ block, packageInfo, displayAisleSeatInfoModal }: Props & { block: BenchBlock }) {
  const { grey, primary, secondary } = useTheme().colors;
  const onBench = isBench(block);
  const seatColor = isPlus(block) ? secondary.main : primary.main;

  return (
    <Block>
      {block.stretch ? <JourneyReminder {...block.stretch} containerMaxWidth={70} /> : null}
      <Line>
        {onBench ? <Icon name="banquette24" color={grey.darker} /> : null}
        <Name weight={500} color={onBench ? grey.darker : seatColor}>
          {block.name}
        </Name>
        {onBench ? (
          <IconButton
            icon="info16"
            color={primary.main}
            accessibilityLabel="Info"
            onPress={displayAisleSeatInfoModal}
          />
        ) : null}
      </Line>
      {block.description?.length ? (
        <Description html={block.description.join('')} textAlign="left" />
      ) : (
        <Text color={primary.main}>{packageInfo.name}</Text>
      )}
    </Block>
  );
}

function Description({ html, textAlign }: { html: string } & Pick<TextStyle, 'textAlign'>) {
  const { colors, font } = useTheme();

  return (
    <HTML
      source={{ html }}
      hideBullets={textAlign === 'center'}
      baseStyle={{ textAlign, fontWeight: 'light', color: colors.common.black }}
      tagsStyles={{
        li: { fontWeight: 'normal', fontSize: font.size.m },
        ul: { margin: 0, paddingLeft: 0 },
      }}
    />
  );
}

function FullCard({ packageInfo }: PackageCardProps) {
  const { t } = useIntl();
  const { common, grey } = useTheme().colors;

  return (
    <RoundedBand $color={grey.darkBackground}>
      <Icon name="standard24" size={24} color={common.white} />
      <PackageTitle packageInfo={packageInfo} />
      <FullLabel weight={500} color={common.white}>
        {t('packageSelection.full')}
      </FullLabel>
    </RoundedBand>
  );
}

const Block = styled.View`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Line = styled(Block)`
  flex-direction: row;
  align-items: center;
`;

const CentredLine = styled(Line)`
  justify-content: center;
`;

const Name = styled(Text)`
  flex-shrink: 1;
`;

const RoundedBand = styled(Band)`
  border-bottom-left-radius: ${CARD_RADIUS}px;
  border-bottom-right-radius: ${CARD_RADIUS}px;
`;

// White on the band's own grey could not be read.
const FullLabel = styled(Text)`
  overflow: hidden;
  padding: 2px ${activeTheme.spaces.xxs}px;
  border-radius: 6px;
  background-color: ${activeTheme.colors.grey.darker};
`;
