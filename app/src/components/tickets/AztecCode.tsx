import { memo, useMemo } from 'react';
import { SmallLoader } from '#app/design-system/loaders/SmallLoader';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { Path, Svg } from '#app/phone/drawing/svg';
import { useAztecEncoder } from './aztecEncoder';

/** Black on white in every theme, since a gate reads it. */
export const AztecCode = memo(function AztecCode({ billetText }: { billetText: string }) {
  const { t } = useIntl();
  const encoder = useAztecEncoder();
  const symbol = useMemo(() => encoder?.aztecPath(billetText), [encoder, billetText]);

  return (
    <Square {...(symbol && { accessible: true, role: 'img', 'aria-label': t('tickets.code') })}>
      {symbol ? (
        <Svg aria-hidden width="100%" height="100%" viewBox={`0 0 ${symbol.size} ${symbol.size}`}>
          <Path d={symbol.path} fill="#000" />
        </Svg>
      ) : (
        <SmallLoader active />
      )}
    </Square>
  );
});

const Square = styled.View`
  justify-content: center;
  width: 100%;
  max-width: 280px;
  aspect-ratio: 1;
  background-color: #fff;
`;
