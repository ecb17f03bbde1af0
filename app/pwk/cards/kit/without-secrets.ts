const secretKeys = /^(ssn|ccNumber|ccCVV|achAccountNumber|achRoutingNumber)/;
const secretLandmarks = /socsec|credit_card_number|cvv|ach_account_number|ach_routing_number/;

/** Indented JSON for developers' eyes. No digit of a Social Security, card or account number is in it. */
export function withoutSecrets(value: unknown): string {
  return JSON.stringify(
    value,
    function (this: { landmarkName?: string }, key, part: unknown) {
      const isSecret = secretKeys.test(key) || (key === 'datum' && secretLandmarks.test(this.landmarkName ?? ''));
      return isSecret ? JSON.stringify(part)?.replace(/\d/g, '•') : part;
    },
    2,
  );
}
