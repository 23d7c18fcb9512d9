import {
  Box,
  Checkbox,
  CustomizableRoundedBox,
  Dividers,
  EmptySpace,
  Icon,
  Image,
  Label,
  LinearGradient,
  PlatformLabel,
  Radio,
  RoundedBox,
  Row,
  Text,
} from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Page, Shelf, Specimen, useReport } from '#app/gallery/Specimen';

export function PrimitivesPage() {
  const { primary, secondary } = useTheme().colors;

  return (
    <Page>
      <Specimen title="Text and Label">
        <Shelf>
          <Text>Plain</Text>
          <Text uppercase>Upper case</Text>
          <Text isDeleted>Deleted</Text>
          <Text color={secondary.main}>Coloured</Text>
        </Shelf>
        <Text centered>Centred</Text>
        <Shelf>
          <Label>Label</Label>
          <Label requiredLabel>Required</Label>
        </Shelf>
        <PlatformLabel platform="12" />
      </Specimen>
      <Specimen title="Icon and Image">
        <Shelf>
          <Icon name="train16" accessibilityLabel="Train" />
          <Icon name="ticket24" size={24} color={primary.main} />
          <Icon name="bag48" size={48} color={primary.main} fill={secondary.main} />
          <Image name="ticketInspector" size={80} accessibilityLabel="Ticket inspector" />
        </Shelf>
      </Specimen>
      <Specimen title="Checkbox and Radio">
        <Shelf>
          <Checkbox />
          <Checkbox checked />
          <Checkbox error />
          <Checkbox error checked />
          <Checkbox disabled />
          <Checkbox disabled checked />
        </Shelf>
        <Shelf>
          <Radio />
          <Radio checked />
          <Radio disabled />
          <Radio disabled checked />
        </Shelf>
      </Specimen>
      <Specimen title="Row, EmptySpace and Dividers">
        <Row>
          <Text>Paris</Text>
          <Dividers.Vertical marginHorizontal="xs" />
          <Text>Lyon</Text>
          <EmptySpace />
          <Text>19 €</Text>
        </Row>
        <Dividers.Horizontal />
        <Dividers.Horizontal color={primary.main} />
        <Dividers.DashedHorizontal />
      </Specimen>
      <Cards />
      <Specimen title="LinearGradient">
        <Box>
          <LinearGradient height={30} />
          <Box padding="m" style={{ backgroundColor: primary.main }} />
          <LinearGradient isBottom height={30} />
        </Box>
      </Specimen>
    </Page>
  );
}

function Cards() {
  const { primary } = useTheme().colors;
  const [shown, report] = useReport();

  return (
    <Specimen title="RoundedBox and CustomizableRoundedBox" ground="page">
      <RoundedBox>
        <Text>Raised</Text>
      </RoundedBox>
      <RoundedBox noShadow borderColor={primary.main}>
        <Text>Flat, with a border</Text>
      </RoundedBox>
      <RoundedBox small>
        <Text>Small</Text>
      </RoundedBox>
      <RoundedBox disabled onPress={() => report('card pressed')}>
        <Text>Looks disabled</Text>
      </RoundedBox>
      <CustomizableRoundedBox
        bottomRight={false}
        bgColor={primary.light}
        onPress={() => report('tile pressed')}
      >
        <Text>One square corner</Text>
      </CustomizableRoundedBox>
      <CustomizableRoundedBox width="60%" disabled onPress={() => report('disabled tile pressed')}>
        <Text>Disabled tile</Text>
      </CustomizableRoundedBox>
      {shown}
    </Specimen>
  );
}
