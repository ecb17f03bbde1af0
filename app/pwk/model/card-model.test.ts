import { Ajv } from 'ajv';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { isLeafyNull, makeLeafyValue } from './answer-value';
import { PrevMarriageModel } from './applicant/family';
import { I94NumberModel, PrevGreenCardAppModel } from './applicant/immigration';
import { AllCardModels, CardModelRegistry, CardName } from './card-model-registry';
import type { CardModelClass } from './card-model';
import { fullCase } from './testing/full-case';
import { filedPetition } from './testing/sponsor-answers';
import { Atom } from './values/atom';

const cards = fullCase({ I130ReceiptComponent: filedPetition });
const payloadOf = (Model: CardModelClass) => cards[Model.componentName as CardName].payload;
const ajv = new Ajv({ strict: false });
let log: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  log = vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => vi.restoreAllMocks());

describe.each(AllCardModels.map((Model) => [Model.componentName, Model] as const))('%s', (name, Model) => {
  test('reads nothing, its own empty value and a full card', () => {
    expect(CardModelRegistry[name]).toBe(Model);
    for (const empty of [{}, Model.emptyFormValue]) {
      const model = new Model(empty, false, true, true);
      expect(model.cardName).toBe(name);
      for (const text of textsOf(model.summarizeAsString())) expect(text).toMatch(/^(null|false) /);
    }
    log.mockClear();
    const full = new Model(payloadOf(Model), true, true, true);
    expect(textsOf(full.summarizeAsString()).join()).not.toMatch(/undefined|NaN/);
    expect(full.numValidationErrors()).toBe(0);
    expect(log).not.toHaveBeenCalled();
  });

  test('its schema takes its empty value and a full card, and no other key', () => {
    const accepts = ajv.compile(Model.jsonSchema);
    expect(accepts(Model.emptyFormValue), ajv.errorsText(accepts.errors)).toBe(true);
    expect(accepts(payloadOf(Model)), ajv.errorsText(accepts.errors)).toBe(true);
    expect(accepts({ ...Model.emptyFormValue, stray: null })).toBe(false);
  });

  test('survives whatever a damaged file holds', () => {
    const damage = [null, undefined, true, 7, 'x', [], {}, [null, 7, 'x', [], {}], { yesNo: 'x', date: {} }];
    for (const payload of [...damage, ...damagedCopies(payloadOf(Model), damage)]) {
      const model = new Model(payload, true, true, true);
      model.summarizeAsString();
      model.numValidationErrors();
    }
  });
});

const textsOf = (summary: unknown): string[] =>
  typeof summary === 'string' ? [summary] : Object.values(summary as object).flatMap(textsOf);

/** Copies of `payload` in which one value, at any depth, is replaced. */
function damagedCopies(payload: object, damage: unknown[]): unknown[] {
  return Object.entries(payload).flatMap(([key, value]) => {
    const replacements =
      typeof value === 'object' && value !== null ? [...damage, ...damagedCopies(value, damage)] : damage;
    return replacements.map((replacement) =>
      Array.isArray(payload) ? payload.with(Number(key), replacement) : { ...payload, [key]: replacement },
    );
  });
}

test('each empty value is fresh', () => {
  const first = PrevMarriageModel.emptyFormValue;
  first.yesNoPrevMarriages.yesNo = true;
  first.prevMarriages.length = 1;
  expect(PrevMarriageModel.emptyFormValue).toEqual({ yesNoPrevMarriages: { yesNo: null }, prevMarriages: [] });
});

test('rows, views and stored record each keep their own order', () => {
  const keys = (record: object) => Object.keys(record).slice(0, 4).join();
  const model = new PrevGreenCardAppModel({}, false);
  expect(keys(model.asTree())).toBe('yesNoImmigrantVisa,yesNoSpecialStatus,yesNoDiplomat,yesNoProceeding');
  expect(keys(PrevGreenCardAppModel.emptyFormValue)).toBe(
    'yesNoProceeding,yesNoDiplomat,yesNoImmigrantVisa,yesNoSpecialStatus',
  );
});

test('answers still needed are counted, a list once', () => {
  const { payload } = cards.PrevMarriageComponent;
  const [marriage] = payload.prevMarriages;
  const count = (prevMarriages: unknown[], yesNo = true) =>
    new PrevMarriageModel({ yesNoPrevMarriages: { yesNo }, prevMarriages }, true).numValidationErrors();
  expect(count([marriage, marriage])).toBe(0);
  expect(count([marriage, {}, { ...marriage, priorSpouseName: {} }])).toBe(1);
  expect(count([{}], false)).toBe(0);

  log.mockClear();
  expect(new I94NumberModel({ abroadAlienPassportNumber: 'x' }, true).numValidationErrors()).toBe(2);
  expect(log.mock.calls[0]).toEqual([
    'I94NumberComponent - abroadAlienPassportCountryOfIssuance A - displayed, required, null',
  ]);
});

test('a leaf keeps the answer only where it is shown', () => {
  const city = new Atom('Reno');
  expect(makeLeafyValue(city, true, true, false, {})).toMatchObject({ __type__: 'LeafyAtom', applicable: true });
  expect(makeLeafyValue(city, true, true, false, { applicable: false }).applicable).toBe(false);
  const hidden = makeLeafyValue(city, true, false, true);
  expect(isLeafyNull(hidden)).toBe(true);
  expect(hidden).toMatchObject({ displayed: false, optional: true, isComplete: false });
  expect(hidden.makeLeafy(false, true)).toBe(hidden);
});
