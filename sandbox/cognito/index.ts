export { createCognito, SANDBOX_USER_POOL } from './createCognito';
