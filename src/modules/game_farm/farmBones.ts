/** The farm's skeleton animations. */
export const FarmBone = {
  seedling: 16001016,
  rootOut: 16001018,
  yard: 16001019,
  ripples: 16001021,
  lily: 16001022,
  fish: 16001023,
  frog: 16001024,
  duckling: 16001025,
  duck: 16001026,
} as const
