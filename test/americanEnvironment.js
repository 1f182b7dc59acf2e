const { TestEnvironment } = require('jest-environment-node');

/** For tests of dates: a day begins there some hours later than in Greenwich. */
module.exports = class AmericanEnvironment extends TestEnvironment {
  async setup() {
    this.timeZone = process.env.TZ;
    process.env.TZ = 'America/Chicago';
    await super.setup();
  }

  async teardown() {
    if (this.timeZone === undefined) delete process.env.TZ;
    else process.env.TZ = this.timeZone;
    await super.teardown();
  }
};
