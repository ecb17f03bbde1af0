import { AllCardModels, type CardName } from '../../app/pwk/model/card-model-registry';
import { fullCase } from '../../app/pwk/model/testing/full-case';
import { median } from '../median';

export function rows() {
  const cards = fullCase();
  const times = AllCardModels.map((): number[] => []);
  for (let round = 0; round < 500; round++) {
    AllCardModels.forEach((Model, index) => {
      const { payload } = cards[Model.componentName as CardName];
      const begin = performance.now();
      new Model(payload, true, true, true);
      times[index]!.push(performance.now() - begin);
    });
  }
  const medians = times.map(median);
  const slowest = Math.max(...medians) * 1000;
  const all = medians.reduce((sum, time) => sum + time, 0);
  return [
    { what: 'model of the slowest card', measured: `${slowest.toFixed(1)} µs`, target: '50 µs' },
    { what: 'models of all cards', measured: `${all.toFixed(2)} ms`, target: '5 ms' },
  ];
}
