import { LazyAsync } from './LazyAsync';

test('everyone who asks shares one run, whose value is kept', async () => {
  const make = jest.fn(async () => ({}));
  const lazy = new LazyAsync(make);

  const [first, second] = await Promise.all([lazy.getValue(), lazy.getValue()]);

  expect(second).toBe(first);
  expect(await lazy.getValue()).toBe(first);
  expect(make).toHaveBeenCalledTimes(1);
});

test('a failed run fails everyone who waited for it, and the next one to ask starts afresh', async () => {
  const make = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('hub');
  const lazy = new LazyAsync(make);

  const waiting = [lazy.getValue(), lazy.getValue()];
  expect(await Promise.allSettled(waiting)).toEqual([
    expect.objectContaining({ status: 'rejected' }),
    expect.objectContaining({ status: 'rejected' }),
  ]);

  expect(await lazy.getValue()).toBe('hub');
  expect(make).toHaveBeenCalledTimes(2);
});
