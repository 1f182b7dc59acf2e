import { mapCameraTypeIdToKey, mapCameraTypeStringToId } from './ECameraTypeId';
import { mapGateStatusIdToLabel } from './EGateStatusId';
import { mapKioskTypeIdToLabel, mapKioskTypeLabelToId } from './EKioskTypeId';
import { ESessionType, getSessionType } from './ESessionType';
import { mapSessionStatusIdToLabel } from './ETunnelSessionStatusId';
import { mapWashCodeBatchTypeIdToLabel, mapWashCodeBatchTypeLabelToId } from './EWashCodeBatchTypeId';

test.each([
  [mapCameraTypeIdToKey, 9, 'OIL_CHANGE_BAY_REAR'],
  [mapCameraTypeIdToKey, 10, 'GATE_REAR'],
  [mapCameraTypeIdToKey, undefined, 'GATE_REAR'],
  [mapGateStatusIdToLabel, 2, 'Open Requested'],
  [mapGateStatusIdToLabel, 5, undefined],
  [mapGateStatusIdToLabel, 6, undefined],
  [mapKioskTypeIdToLabel, 2, 'Self Service'],
  [mapKioskTypeIdToLabel, 7, undefined],
  [mapKioskTypeLabelToId, 'Cash Machine', 3],
  [mapKioskTypeLabelToId, 'CashMachine', undefined],
  [mapKioskTypeLabelToId, 'cash machine', undefined],
  [mapSessionStatusIdToLabel, 7, 'Wash Complete'],
  [mapSessionStatusIdToLabel, 5, undefined],
  [mapWashCodeBatchTypeIdToLabel, 2, 'Uploaded'],
  [mapWashCodeBatchTypeIdToLabel, 0, undefined],
  [mapWashCodeBatchTypeLabelToId, 'Generated', 1],
  [mapWashCodeBatchTypeLabelToId, 'Generated ', undefined],
])('%p of %p is %p', (map, input, output) => expect(map(input)).toBe(output));

test.each([
  ['Gate', [1, 2]],
  ['rear', [2, 3, 4, 5, 6, 7, 8, 9]],
  ['exit', [6, 8]],
  ['', [1, 2, 3, 4, 5, 6, 7, 8, 9]],
  ['gate front', [0]],
])('a search for "%s" finds the cameras %j', (text, ids) => expect(mapCameraTypeStringToId(text)).toEqual(ids));

test.each([
  ['no interior service', 1, ESessionType.Exterior],
  ['a pending interior service', 2, ESessionType.Interior],
  ['a removed interior service', 6, ESessionType.Interior],
  ['no word on interior service', undefined, ESessionType.Interior],
])('a session with %s', (_, interiorServiceStatusId, type) =>
  expect(getSessionType({ sessionData: { interiorServiceStatusId } })).toBe(type),
);

test('no session has no type', () => expect(getSessionType(undefined)).toBeUndefined());
