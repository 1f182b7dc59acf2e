import type { Lane } from './Site';

/** A lane that the tenant has left without a name goes by its id. */
export const getLaneName = ({ id, display_name }: Pick<Lane, 'id' | 'display_name'>) => display_name || `Lane ${id}`;
