/**
 * The hosts keep their players' pictures there. Anybody else's server would learn the network address of all who see
 * the picture.
 */
const HOST_PICTURE = /^https?:\/\/[a-z\d-]+\.qlogo\.cn\/[!-~]{1,250}$/i

/** Whether other players are shown the picture at this address. */
export const isHostPicture = (address: string): boolean => HOST_PICTURE.test(address)
