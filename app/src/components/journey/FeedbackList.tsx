import type { ComponentProps } from 'react';
import { IconSet } from '#app/design-system/lists/IconSet';
import { Box, type IconName, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { RequiredOptionsList } from '#app/design-system/travel/RequiredOptionsList';

export type Feedback = { text: string; count?: number; iconNames?: IconName[] };

type Props = {
  title?: string;
  /** A short tag beside the title. */
  titleOption?: string;
  feedbacks?: readonly Feedback[];
  selectedPackage?: Pick<
    ComponentProps<typeof RequiredOptionsList>,
    'requiredOptions' | 'productFamilyId'
  >;
};

/** What a package or an option includes. */
export function FeedbackList({ title, titleOption, feedbacks, selectedPackage }: Props) {
  const { primary } = useTheme().colors;

  return (
    <Box>
      <Row centeredAlign wrapped marginBottom="xxs">
        <Text size="s" weight="bold">
          {title}
        </Text>
        {titleOption ? (
          <Tag uppercase size="xxs" color={primary.main}>
            {titleOption}
          </Tag>
        ) : null}
      </Row>
      {feedbacks?.map(({ text, count, iconNames }) => (
        <Item key={text} centeredAlign>
          <ItemText size="s">{typeof count === 'number' ? `${count} ${text}` : text}</ItemText>
          {iconNames?.length ? <IconSet icons={iconNames} /> : null}
        </Item>
      ))}
      {selectedPackage ? (
        <RequiredOptionsList
          requiredOptions={selectedPackage.requiredOptions}
          productFamilyId={selectedPackage.productFamilyId}
        />
      ) : null}
    </Box>
  );
}

const Tag = styled(Text)`
  margin-left: 3px;
`;

const Item = styled(Row)`
  justify-content: space-between;
  margin-bottom: 6px;
`;

const ItemText = styled(Text)`
  flex-shrink: 1;
`;
