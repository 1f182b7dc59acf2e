import { accountChanges } from './accountChanges';
import { accounts } from './accounts';
import { acknowledgments } from './acknowledgments';
import { branding } from './branding';
import { devices } from './devices';
import { invoices } from './invoices';
import { legacyMigration } from './legacyMigration';
import { memberships } from './memberships';
import { messages } from './messages';
import { metadata } from './metadata';
import { namedQueries } from './namedQueries';
import { popups } from './popups';
import { products } from './products';
import type { Resource } from './Resource';
import { samplePlaces } from './samplePlaces';
import { signInLookUps } from './signInLookUps';
import { sites } from './sites';
import { users } from './users';
import { vehicles } from './vehicles';

/** All that the platform answers. */
export const resources: Resource[] = [
  accountChanges,
  accounts,
  acknowledgments,
  branding,
  devices,
  invoices,
  legacyMigration,
  memberships,
  messages,
  metadata,
  namedQueries,
  popups,
  products,
  samplePlaces,
  signInLookUps,
  sites,
  users,
  vehicles,
];
