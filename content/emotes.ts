/** The emotes, of which every player has the first six: the id of the item, of its row and of its film, and its drawing. */
export const emotes = {
  grin: [615001, 'beaming-face-with-smiling-eyes'],
  laugh: [615002, 'face-with-tears-of-joy'],
  cool: [615003, 'smiling-face-with-sunglasses'],
  shock: [615004, 'face-screaming-in-fear'],
  cry: [615005, 'loudly-crying-face'],
  angry: [615006, 'face-with-steam-from-nose'],
  love: [624001, 'smiling-face-with-heart-eyes'],
  party: [624002, 'partying-face'],
  sleep: [624003, 'sleeping-face'],
  starStruck: [624004, 'star-struck'],
} as const
