/** What a drag carries: a hero from a list onto the board, or a piece of the board. */
export const DragType = { select_hero: 'select_hero', swap_hero: 'swap_hero' } as const

export interface DragData<Type extends keyof typeof DragType = keyof typeof DragType, Data = unknown> {
  readonly type: Type
  readonly data: Data
}
