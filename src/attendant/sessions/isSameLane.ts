type LaneId = string | number | null | undefined;

/**
 * A lane's id may come as a text with a car and as a number with the lane. It stays as it came: gates and cameras are
 * asked for by the id that the server gave.
 */
export const isSameLane = (one: LaneId, other: LaneId) => String(one ?? '') === String(other ?? '');
