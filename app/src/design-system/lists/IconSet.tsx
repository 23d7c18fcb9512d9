import { Icon, type IconName, Row } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';

type Props = { icons: IconName[]; size?: number; spacing?: number; color?: string };

export function IconSet({ icons, size, spacing, color }: Props) {
  const { colors } = useTheme();

  return (
    <Row style={{ columnGap: spacing }}>
      {icons.map((name, index) => (
        <Icon key={index} name={name} size={size} color={color ?? colors.grey.dark} />
      ))}
    </Row>
  );
}
