/** What an address of the skeleton table says, as "bone/ninja.json#tower_attack/left". */
interface BoneAddress {
  /** Of the file. */
  readonly url: string
  readonly animation: string | undefined
  /** Figures look to the right by themselves. */
  readonly left: boolean
}

const ANIMATION = /#(\w+)(\/left)?$/

const known = new Map<string, BoneAddress>()

/** Takes each address apart only once: on a full board some forty animations begin in a second. */
export function boneAddress(path: string): BoneAddress {
  const before = known.get(path)
  if (before) return before
  const [, animation, left] = ANIMATION.exec(path) ?? []
  const address = { url: `resource/${path.split('#', 1)[0]}`, animation, left: !!left }
  known.set(path, address)
  return address
}
