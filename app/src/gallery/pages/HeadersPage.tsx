import { Box, Row } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import {
  CropedZentaLogo,
  HeaderBackButton,
  HeaderTitle,
  SectionHeader,
  StatusBar,
} from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

export function HeadersPage() {
  const { common, secondary } = useTheme().colors;
  const [shown, report] = useReport();

  return (
    <Page>
      <Specimen title="StatusBar and CropedZentaLogo" ground="page">
        <Box>
          <StatusBar />
          <CropedZentaLogo
            isAccessible
            isHomePage
            notificationCount={3}
            handleClickNotifications={() => report('bell pressed')}
          />
        </Box>
        <Box>
          <StatusBar color="white" />
          <CropedZentaLogo withWhiteBackground isHomePage />
        </Box>
        <Box>
          <StatusBar color="secondary" />
          <CropedZentaLogo />
        </Box>
      </Specimen>
      <Specimen title="HeaderBackButton and HeaderTitle" ground="primary">
        <Row centeredAlign>
          <HeaderBackButton
            label="Accueil"
            displayMode="minimal"
            tintColor={common.white}
            onPress={() => report('back pressed')}
          />
          <Middle marginRight="l">
            <HeaderTitle title="Voyage aller" />
          </Middle>
        </Row>
      </Specimen>
      <Specimen title="SectionHeader">
        <Box>
          <SectionHeader title="Vos options" />
          <SectionHeader
            title="Vos bagages"
            subtitle="Ajoutez-les dès maintenant"
            titleColor={secondary.main}
            isInfoVisible
            onPressInfo={() => report('information pressed')}
          />
        </Box>
      </Specimen>
      {shown}
    </Page>
  );
}

const Middle = styled(Box)`
  flex: 1;
`;
