/**
 * A table of behaviour with a line for each id: `const SWITCHES: ForEach<typeof SettingType, Switch>`. A forgotten line doesn't
 * compile; without this, nobody would notice until a player taps there. Where other numbers may ask too, say
 * `Switch | undefined`.
 */
export type ForEach<Ids, Entry> = Readonly<Record<number, Entry> & Record<Ids[keyof Ids] & number, Entry>>
