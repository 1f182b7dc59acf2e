import { post, type Resource } from '@sandbox/resources/Resource';

export const employees: Resource = [
  post('user/employee/get', { userExtId: 'text' }, ({ data, body }) => {
    const employee = data.employees.find(({ userId }) => userId === body.userExtId);
    if (!employee) return {};
    return {
      employee: { active: employee.active },
      promoCode: data.promoCodes.find(({ code }) => code === employee.promoCode),
    };
  }),
];
