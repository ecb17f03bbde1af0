/** The store tells the console of every save: too much for a test runner's ears. Warnings and errors stay. */
console.log = () => undefined;
