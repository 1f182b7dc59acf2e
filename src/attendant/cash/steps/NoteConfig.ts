/** What a step says of itself. */
export interface NoteConfig {
  header: string;
  body: string;
}
