const { stdout } = process

/** How often a plain line is written where there is no terminal: none at all for what ends sooner. */
const EVERY_MS = 15_000

let current = ''
let saidAt = Date.now()

const rewrite = (text: string): boolean => stdout.write(`\r\x1b[K${text}`)

/** Says how far something is: in a terminal by one line that rewrites itself, elsewhere by a plain line now and then. */
export function showProgress(line: string): void {
  if (stdout.isTTY) rewrite(line)
  else if (line && line !== current && Date.now() - saidAt > EVERY_MS) {
    saidAt = Date.now()
    console.log(line)
  } else return
  current = line
}

/** Gives a function that takes steps of a known number: "Drawing the game: 37 %". */
export function showPercent(what: string, steps: number): (taken: number) => void {
  let sum = 0
  return taken => {
    sum += taken
    showProgress(`${what}: ${Math.floor((100 * sum) / steps)} %`)
  }
}

/** Takes the line away. */
export const endProgress = (): void => showProgress('')

/** Says something that stays, above the line that rewrites itself. */
export function say(text: string): void {
  if (stdout.isTTY) rewrite(`${text}\n${current}`)
  else console.log(text)
}
