import { CommonActions, StackRouter } from '@react-navigation/native';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { endSaleAtStart } from './endSaleAtStart';

const { AccountActions, AutomatedVehicleDetection, GenerateCode, Home, MemberLookup, SelectWash } =
  EAttendantWizardScreens;

test.each([
  ['the home screen ends a sale to whoever was looked up', [MemberLookup, AccountActions, SelectWash], Home, [Home]],
  [
    'the board ends a sale whose code is left',
    [Home, GenerateCode],
    AutomatedVehicleDetection,
    [AutomatedVehicleDetection],
  ],
  ['a car leads back to the board', [AutomatedVehicleDetection], Home, [AutomatedVehicleDetection, Home]],
  [
    'a sale leads back to its car',
    [AutomatedVehicleDetection, Home],
    SelectWash,
    [AutomatedVehicleDetection, Home, SelectWash],
  ],
])('%s', (_, open, next, expected) => {
  const router = StackRouter({});
  const options = { routeNames: Object.values(EAttendantWizardScreens), routeParamList: {}, routeGetIdList: {} };
  const state = router.getRehydratedState({ routes: open.map(name => ({ name })) }, options);
  const { getStateForAction } = endSaleAtStart(router);
  expect(getStateForAction?.(state, CommonActions.navigate(next), options)).toMatchObject({
    index: expected.length - 1,
    routes: expected.map(name => ({ name })),
  });
});
