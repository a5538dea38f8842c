let photo: Blob | undefined

/** The picture on its way to the cropper: too large for the navigation state, of which a phone keeps little. */
export const PendingPhoto = {
  set: (picture: Blob) => {
    photo = picture
  },
  get: () => photo,
  clear: () => {
    photo = undefined
  },
}
