import { View } from 'react-native';
import { useFieldPaths } from '#app/design-system/form/Form';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { InputSelect } from '#app/design-system/inputs/InputSelect';
import { InputText } from '#app/design-system/inputs/InputText';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Dividers } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { PaymentCardChoice } from '../cardChoices';
import type { CardUse, CardValues } from './cardValues';
import type { CardFieldChain } from './useCardFieldChain';

export type CardChoiceProps = {
  creditCards: PaymentCardChoice[];
  selectedCreditCard: PaymentCardChoice;
  handleSelectCreditCard(choice: PaymentCardChoice): void;
  userHasSavedCards: boolean;
};

type Props = CardChoiceProps & {
  use: CardUse;
  onSaveChange(shouldSave: boolean): void;
  chain: CardFieldChain;
};

/** What only a customer has: the choice of a saved card, and the offer to save a new one. */
export function SavedCardFields({ use, userHasSavedCards, ...props }: Props) {
  const texts = useIntl().t('user.payment');
  const paths = useFieldPaths<CardValues>();

  return (
    <>
      {userHasSavedCards ? null : <BadgeText label={texts.deletedCardsInfo} />}
      <InputSelect
        label={texts.creditCardChoice}
        placeholder={texts.newCard}
        data={props.creditCards}
        keyExtractor={choice => choice.key}
        labelExtractor={choice => choice.value}
        selectedValue={props.selectedCreditCard.value}
        onChange={props.handleSelectCreditCard}
      />
      {use === 'saved' ? null : (
        <>
          <InputCheckbox
            text={texts.saveCreditCard}
            checked={use === 'newToSave'}
            onCheck={props.onSaveChange}
          />
          {userHasSavedCards ? <BadgeText label={texts.rgpd} /> : null}
        </>
      )}
      {/* Hidden, not unmounted: an invalid form focuses the field that mounted first. */}
      <View style={use === 'newToSave' ? undefined : HIDDEN}>
        <InputText
          testID="cardName"
          fieldPath={paths.name}
          label={texts.cardName.label}
          placeholder={texts.cardName.placeholder}
          autoComplete="off"
          {...props.chain('name')}
        />
      </View>
      <Dividers.Horizontal />
    </>
  );
}

const HIDDEN = { display: 'none' } as const;
