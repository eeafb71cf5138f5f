/** The emotes that every player has: the id of the item, of its row and of its film, and its drawing. */
export const emotes = {
  grin: [615_001, 'beaming-face-with-smiling-eyes'],
  laugh: [615_002, 'face-with-tears-of-joy'],
  cool: [615_003, 'smiling-face-with-sunglasses'],
  shock: [615_004, 'face-screaming-in-fear'],
  cry: [615_005, 'loudly-crying-face'],
  angry: [615_006, 'face-with-steam-from-nose'],
} as const
