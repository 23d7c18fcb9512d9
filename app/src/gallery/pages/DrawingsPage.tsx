import { Assets } from '@zenta/core';
import { BrandLogo } from '#app/design-system/BrandLogo';
import {
  Icon,
  type IconName,
  Image,
  type ImageName,
  Row,
  Text,
} from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { Page, Shelf, Specimen } from '#app/gallery/Specimen';

export function DrawingsPage() {
  const { primary, secondary } = useTheme().colors;
  const icons = Object.keys(Assets.iconsByName) as IconName[];
  const pictures = Object.keys(Assets.imagesByName) as ImageName[];

  return (
    <Page>
      <Specimen title="BrandLogo">
        <Shelf>
          <BrandLogo />
          <BrandLogo width={126} height={126} />
        </Shelf>
      </Specimen>
      <Specimen title="Icons, at 16 and at 40">
        <Row wrapped>
          {icons.map(name => (
            <Cell key={name}>
              <Shelf>
                <Icon name={name} />
                <Icon name={name} size={40} color={primary.main} fill={secondary.main} />
              </Shelf>
              <Name centered size="xs">
                {name}
              </Name>
            </Cell>
          ))}
        </Row>
      </Specimen>
      <Specimen title="Pictures" ground="page">
        <Row wrapped>
          {pictures.map(name => (
            <Cell key={name}>
              <Image name={name} size={96} color={primary.transparent25} />
              <Name centered size="xs">
                {name}
              </Name>
            </Cell>
          ))}
        </Row>
      </Specimen>
    </Page>
  );
}

// As wide as the names need, so large type makes fewer columns.
const Cell = styled.View`
  flex-grow: 1;
  width: ${({ theme }) => theme.font.size.xs * 10.5}px;
  align-items: center;
  padding: ${activeTheme.spaces.xxs}px ${activeTheme.spaces.xxxs}px;
`;

const Name = styled(Text)`
  width: 100%;
`;
