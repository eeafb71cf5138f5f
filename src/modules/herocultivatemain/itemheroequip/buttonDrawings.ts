/** The pictures of the buttons beside a team. */
export const buttonDrawings = { wear: 'shield', strip: 'basket', bag: 'backpack' } as const

export const buttonPicture = (name: string): string => `ui/icon/equipment/${name}.png`
