import { darker, lighter } from './svg'

const COLOUR = /(?<=(?:fill|stroke|stop-color)=")#[\da-f]{3,6}(?=")/gi

const full = (colour: string): string => (colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour)

/** 0 black, 1 white. */
function lightness(colour: string): number {
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16) / 255)
  return 0.3 * red + 0.59 * green + 0.11 * blue
}

/** Gives strokes another colour: what was lighter or darker than `cloth` on the whole still is. */
export function dyer(cloth: string, colour: string): (drawing: string) => string {
  const found = (cloth.match(COLOUR) ?? []).map(one => lightness(full(one)))
  const usual = found.reduce((sum, one) => sum + one, 0) / found.length
  return drawing =>
    drawing.replace(COLOUR, one => {
      const light = lightness(full(one))
      return light < usual
        ? darker(colour, (0.7 * (usual - light)) / usual)
        : lighter(colour, (0.7 * (light - usual)) / (1 - usual))
    })
}
