/** Who wants each group, in the order in which they came. The first of them has it. */
const claims = new Map<string, ((error?: Error) => void)[]>();

/**
 * Says without an error that the group is free for the caller, and with one that somebody else uses it. Who was refused
 * gets it when the others have left: a screen that closes may still be there when its successor opens.
 */
export function claimGroup(group: string, onTurn: (error?: Error) => void) {
  const line = claims.get(group) ?? [];
  claims.set(group, line);
  line.push(onTurn);
  onTurn(line[0] === onTurn ? undefined : new Error(`SignalR group endpoint (${group}) is already in use.`));

  return () => {
    const hadIt = line[0] === onTurn;
    line.splice(line.indexOf(onTurn), 1);
    if (hadIt) line[0]?.();
  };
}
