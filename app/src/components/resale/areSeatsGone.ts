import type { CommonTypes } from '@zenta/core';

/** The request failed because another buyer has the seats, or because their hold has ended. */
export const areSeatsGone = ({ error }: CommonTypes.CompletionResult) =>
  !!error?.content.message.includes('VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE');
