import { type AnswerValue, isLeafyNull, type Leaf } from '../../model/answer-value';
import { type CardModels, CardModelRegistry } from '../../model/card-model-registry';
import { AddressType } from '../../model/enumerations';
import type { Address } from '../../model/values/address';
import type { MyDate } from '../../model/values/my-date';
import type { FormBundle } from '../../store/bundles';

type ShortName = keyof CardModels extends infer Key ? (Key extends `${infer Name}Component` ? Name : never) : never;
/** The answers of one card, without Component at the end of its name. */
export type Card<Name extends ShortName> = ReturnType<InstanceType<CardModels[`${Name}Component`]>['asTree']>;

/** Gives the answers of a card: `cards('LastEntry').passportNumber`. */
export type Cards = <Name extends ShortName>(name: Name) => Card<Name>;

export function readCards({ cardStash, sponsorIsCitizen, alienIsInUs }: FormBundle): Cards {
  const trees = new Map<string, object>();
  const read = (componentName: string): object => {
    const { payload, dirty } = cardStash[componentName]!;
    return new CardModelRegistry[componentName]!(payload, dirty, sponsorIsCitizen, alienIsInUs).asTree();
  };
  return <Name extends ShortName>(name: Name) => {
    if (!trees.has(name)) trees.set(name, read(`${name}Component`));
    return trees.get(name) as Card<Name>;
  };
}

interface Decision {
  readonly isTrue: boolean;
  readonly isFalse: boolean;
}

/** Also false while the question is hidden or unanswered, as is `isNo`. */
export const isYes = (answer: Leaf<AnswerValue & Decision>): boolean => !isLeafyNull(answer) && answer.isTrue;
export const isNo = (answer: Leaf<AnswerValue & Decision>): boolean => !isLeafyNull(answer) && answer.isFalse;

export const valueOf = <Value>(answer: Leaf<AnswerValue & { readonly value: Value }>): Value | null =>
  isLeafyNull(answer) ? null : answer.value;

export const dateOf = (answer: Leaf<MyDate>): MyDate | null => (isLeafyNull(answer) ? null : answer);

export const isForeign = (address: Leaf<Address>): boolean =>
  !isLeafyNull(address) && address.addressType === AddressType.foreign;
