/** The emotes, of which every player has the first six: the id of the item, of its row and of its film, and its drawing. */
export const emotes = {
  grin: [615_001, 'beaming-face-with-smiling-eyes'],
  laugh: [615_002, 'face-with-tears-of-joy'],
  cool: [615_003, 'smiling-face-with-sunglasses'],
  shock: [615_004, 'face-screaming-in-fear'],
  cry: [615_005, 'loudly-crying-face'],
  angry: [615_006, 'face-with-steam-from-nose'],
  love: [624_001, 'smiling-face-with-heart-eyes'],
  party: [624_002, 'partying-face'],
  sleep: [624_003, 'sleeping-face'],
  starStruck: [624_004, 'star-struck'],
} as const
