afterEach(() => jest.useRealTimers());

test.each([
  [2025, ['1900', '2019', '2020', '2026'], ['1899', '2027', '202', '02020', '2020 ', '+2020']],
  [2031, ['2025', '2030', '2032'], ['2033']],
])('in %i the model years %j are valid and %j are not', (thisYear, valid, invalid) => {
  jest.useFakeTimers({ now: new Date(thisYear, 6, 1) });
  jest.isolateModules(() => {
    const { regexValidateValidYear, vehicleYearMax } = require('./vehicleYear') as typeof import('./vehicleYear');
    expect(vehicleYearMax).toBe(String(thisYear + 1));
    expect([...valid, ...invalid].filter(year => regexValidateValidYear.test(year))).toEqual(valid);
  });
});
