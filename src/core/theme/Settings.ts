/** Settings as the platform sends them: any of them may be missing or empty, which counts as off. */
export type Settings<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
