import { DeviceEventEmitter, NativeModules } from 'react-native';
import type * as Printing from '.';

const calls: unknown[][] = [];
const native = (name: string, answer?: unknown) =>
  jest.fn(async (...values: unknown[]) => {
    calls.push([name, ...values]);
    return answer;
  });

// The library's own code runs on these.
const EVENTS = { addListener() {}, removeListeners() {} };
const printer = {
  ...EVENTS,
  init: native('init', 'printer-1'),
  open: native('open'),
  getModel: native('getModel'),
  getEmulation: native('getEmulation'),
  getReserved: native('getReserved', {}),
  print: native('print'),
  close: native('close'),
  dispose: native('dispose'),
};
Object.assign(NativeModules, {
  StarPrinterWrapper: printer,
  StarPrinterSettingWrapper: { ...EVENTS, init: native('getSettings') },
  StarPrinterSettingFirmwareWrapper: EVENTS,
  StarDeviceDiscoveryManagerWrapper: {
    ...EVENTS,
    init: native('search', 'search-1'),
    startDiscovery: native('startDiscovery'),
    stopDiscovery: native('stopDiscovery'),
    dispose: native('endSearch'),
  },
  PrinterBuilderWrapper: {
    actionPrintImage: native('image', JSON.stringify({ parameter: { source: 'PICTURE', width: 576, height: 900 } })),
  },
  StarIO10ErrorWrapper: {
    getType: async () => 'InUse',
    getMessage: async () => 'Somebody else is printing.',
    getErrorCode: async () => 1,
    dispose: async () => {},
  },
});

const { printImage, searchPrinters } = jest.requireActual<typeof Printing>('./index');
const PRINTER = { identifier: '00:11:62', interfaceType: 'Lan' };
const onNotReleased = jest.fn();

beforeEach(() => calls.splice(0));

test('a picture is printed at its width, and the paper cut behind it', async () => {
  await printImage(PRINTER, { imageUrl: '/tmp/paper.png', width: 576, onNotReleased });
  expect(calls).toContainEqual(['image', 'file:///tmp/paper.png', 576, false, 127]);
  expect(calls).toContainEqual(['open', 'printer-1', 'Lan', '00:11:62', 10_000, true]);
  expect(calls.find(([name]) => name === 'print')?.[2]).toMatch(/PICTURE.*Cut.*Partial/s);
  expect(calls.slice(-2).map(([name]) => name)).toEqual(['close', 'dispose']);
});

test('a printer that refuses is let go of, and whoever prints hears of it', async () => {
  printer.open.mockRejectedValueOnce({ code: 'error-1' });
  await expect(printImage(PRINTER, { imageUrl: 'file:///paper.png', width: 576, onNotReleased })).rejects.toThrow(
    'Somebody else is printing.',
  );
  expect(calls.slice(-2).map(([name]) => name)).toEqual(['close', 'dispose']);
});

test('printers are looked for by Bluetooth and in the network', async () => {
  await searchPrinters({ durationMs: 2000, onFound() {}, onFinished() {} });
  expect(calls).toEqual([
    ['search', ['Bluetooth', 'Lan', 'BluetoothLE']],
    ['startDiscovery', 'search-1', 2000],
  ]);
});

test('without Bluetooth the network is searched alone', async () => {
  const getMessage = jest.spyOn(NativeModules.StarIO10ErrorWrapper, 'getMessage');
  getMessage.mockResolvedValueOnce('Bluetooth unavailable.');
  NativeModules.StarDeviceDiscoveryManagerWrapper.startDiscovery.mockRejectedValueOnce({ code: 'error-1' });
  const onFinished = jest.fn();
  await searchPrinters({ durationMs: 2000, onFound() {}, onFinished });
  expect(calls).toContainEqual(['search', ['Lan']]);
  DeviceEventEmitter.emit('DiscoveryFinished', { identifier: 'search-1' });
  expect(onFinished).toHaveBeenLastCalledWith(false);
});

test('a search that has ended by itself is not stopped, which would begin another one', async () => {
  const onFinished = jest.fn();
  const stop = await searchPrinters({ durationMs: 2000, onFound() {}, onFinished });
  await stop();
  expect(calls.splice(0).at(-1)).toEqual(['stopDiscovery', 'search-1']);

  DeviceEventEmitter.emit('DiscoveryFinished', { identifier: 'search-1' });
  await stop();
  expect(onFinished).toHaveBeenCalledTimes(1);
  expect(calls.map(([name]) => name)).not.toContain('search');
});
