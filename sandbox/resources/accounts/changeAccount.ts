import type { SandboxAccount, SandboxPlan } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import type { BodyShape, ValueOf } from '@sandbox/resources/BodyShape';
import { found } from '@sandbox/resources/Refusal';
import { post } from '@sandbox/resources/Resource';
import { EAccountApproach, EErrorId } from '@/common';
import { describeAccount } from './describeUser';

/** A change of one account, which answers the account as it is afterwards. */
export function changeAccount<const Shape extends BodyShape>(
  operation: string,
  modification: Shape,
  apply: (change: { data: SandboxData; account: SandboxAccount; modification: ValueOf<Shape> }) => void,
) {
  return post(`user/accounts/${operation}`, { accountId: 'text', modification }, call => {
    const { data, body } = call;
    const account = call.accountOfUser(body.accountId);
    apply({ data, account, modification: body.modification });
    return describeAccount(data, account);
  });
}

/** What a purchase is for: the plan of its vehicle where each has one, else that of the account. */
export function findBilledPlan(account: SandboxAccount, vehicleId?: number | null): SandboxPlan {
  const vehicle = vehicleId ? findVehicle(account, vehicleId) : account;
  return account.account_approach__c === EAccountApproach.ChargePerVehicleMulti ? vehicle : account;
}

export function findVehicle(account: SandboxAccount, id: number) {
  const vehicle = account.vehicles.find(({ vehicleId }) => vehicleId === id);
  return found(vehicle, EErrorId.AccountVehicleNotOnAccount, `Vehicle ${id} does not belong to this account.`);
}
