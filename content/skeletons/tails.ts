import { line, painted } from '../art/lit'
import { darker, lighter } from '../art/svg'

/** Of the colour of the fur. They begin at the hips, and rise behind the back on the left. */
export const tails = {
  brush: colour =>
    painted('M0 6C-20 12-38 4-46-10-56-28-50-46-38-58-38-46-30-42-26-32-20-18-14-6 0-6z', colour) +
    painted('M-48-40C-46-48-43-54-38-58-38-50-34-46-31-41-36-44-42-37-48-40z', lighter(colour, 0.85)),
  striped: colour =>
    line('M4 0C-18 8-42 6-42-12-42-26-52-30-50-44', 9, colour) +
    line('M-31 6L-28-2M-45-8L-38-11M-48-25L-41-29', 3, darker(colour, 0.7)),
  ringed: colour =>
    line('M0 4C-24 12-44 2-48-22', 17, colour) +
    line('M-24 15L-22-1M-38 7L-29-6M-50-8L-37-12', 4, darker(colour, 0.55)),
  curl: colour => line('M0 2C-30 14-52 0-46-22-42-38-24-34-28-22-30-16-37-18-36-23', 6, colour),
  thin: () => line('M0 4C-20 14-30 2-40 6-54 12-60-2-54-18-50-30-58-34-58-42', 4, '#ffb0b8'),
  tuft: colour =>
    line('M4 0C-20 8-42 4-44-18', 7, colour) +
    painted('M-44-12C-58-16-60-34-46-46-44-40-34-36-34-26-34-18-38-13-44-12z', '#8a5548'),
  arrow: colour =>
    line('M0 2C-28 14-50 2-44-18-42-26-46-30-48-34', 4.6, colour) +
    painted('M-50-54L-36-30-50-34-60-26z', colour),
  spiked: colour =>
    painted('M10-6C-12 20-46 10-48-20L-55-18-47-38-36-22-42-21C-38-6-18-4 10-6z', colour) +
    painted('M-41-8L-50-10-45 0-51 6-39 6-40 15-30 9z', '#e2508c'),
  flowing: () =>
    painted('M4-6C-12-24-32-20-36 0-38 14-46 18-50 16-44 26-30 24-26 12-22 0-12-2 0 6z', '#a77af0') +
    painted('M0-4C-14-16-27-12-30 4-32 14-39 20-43 20-36 24-28 16-25 8-21-2-12-4 0 2z', '#ff9be0'),
} satisfies Record<string, (colour: string) => string>

export type TailName = keyof typeof tails
