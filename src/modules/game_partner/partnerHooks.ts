export const partnerHooks = {
  /** The item id of the partner whom the player carries into battles; 0 for none. */
  currentPartner: (): number => 0,
}
