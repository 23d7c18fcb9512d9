import { Button } from '#app/design-system/buttons/Button';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** Says on its page what does not work right now. The rest of the page stays accessible. */
export function FailureNotice({ text, onRefresh }: { text: string; onRefresh?(): void }) {
  const { t } = useIntl();
  const { dark } = useTheme().colors.state.error;

  return (
    <Panel role="alert">
      <Row centeredAlign>
        <Icon onLeft={12} name="alert16" color={dark} />
        <Message color={dark}>{text}</Message>
      </Row>
      {onRefresh ? (
        <Row centeredContent>
          <Button
            secondary
            label={t('common.cta.refresh')}
            icon="arrowCircle16"
            onPress={onRefresh}
          />
        </Row>
      ) : null}
    </Panel>
  );
}

const Panel = styled.View`
  gap: 12px;
  padding: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.state.error.light};
`;

const Message = styled(Text)`
  flex: 1;
`;
