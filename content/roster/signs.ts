/**
 * What shows that an effect is at work. A `square` lies under the pieces and a `token` floats over them; a `flash`
 * plays once; `sights` close in on a monster and leave it in view; a `pin` stands at the shoulder of a piece that bears a
 * buff, and a `crest` on the body of a monster, which may walk at the edge of the screen. Each is made of a colour and an icon,
 * where it has one.
 */
export const signs = {
  grave: ['square', '#b06cf0', 'spider-web'],
  throne: ['square', '#ffcf3e', 'crown'],
  arena: ['square', '#ff5a3c', 'fire'],
  frost: ['square', '#8fdcff', 'snowflake'],
  frostHeld: ['square', '#2f8df5', 'gem-stone'],
  starField: ['square', '#ff9be0', 'star'],
  eclipse: ['square', '#5b4a86', 'cloud'],
  rune: ['token', '#ffffff', 'yin-yang'],
  gourd: ['token', '#9be86a', 'pear'],
  sprout: ['flash', '#6fdc5a', 'seedling'],
  riddle: ['flash', '#c98bff', 'red-question-mark'],
  hex: ['flash', '#a03cf0', 'smiling-face-with-horns'],
  hatch: ['flash', '#ffe07a', 'hatching-chick'],
  lesson: ['flash', '#5aa2ff', 'light-bulb'],
  feast: ['flash', '#ffb14a', 'dumpling'],
  copy: ['flash', '#ff8fc6', 'performing-arts'],
  blessing: ['flash', '#ffd23e', 'sparkles'],
  forge: ['flash', '#ff9a1f', 'hammer-and-wrench'],
  fizzle: ['flash', '#9a93b5', 'dashing-away'],
  aim: ['sights', '#ff3d34', ''],
  blocked: ['flash', '#7fd0ff', 'shield'],
  geared: ['pin', '#9fb4d8', 'gear'],
  linked: ['pin', '#ff9be0', 'rainbow'],
  timed: ['pin', '#7fd0ff', 'hourglass-done'],
  guarded: ['pin', '#7fd0ff', 'shield'],
  favoured: ['pin', '#ffcf3e', 'glowing-star'],
  fed: ['pin', '#ffb14a', 'dumpling'],
  shackled: ['pin', '#9fb4d8', 'chains'],
  defiant: ['crest', '#ff9a1f', 'flexed-biceps'],
  afraid: ['pin', '#b9a8ff', 'ghost'],
  impact: ['flash', '#ff8a3a', 'collision'],
  scared: ['crest', '#b9a8ff', 'ghost'],
  moonlit: ['pin', '#8f9dff', 'crescent-moon'],
} as const satisfies Record<
  string,
  readonly [kind: 'square' | 'token' | 'flash' | 'sights' | 'pin' | 'crest', colour: string, icon: string]
>

export type SignName = keyof typeof signs

/** Their animation ids. */
export const Sign = Object.fromEntries(Object.keys(signs).map((name, i) => [name, 21601 + i])) as Record<
  SignName,
  number
>

export const signFile = (name: string): string => `sign_${name}`
