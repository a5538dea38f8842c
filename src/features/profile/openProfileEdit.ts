import type { NavigateFunction } from 'react-router'

const profile = '/profile'

/** Returns to the profile, whose own way back stays what it was. */
export const returnToProfile = (backPath: string, navigate: NavigateFunction) =>
  navigate(profile, { replace: true, state: backPath === profile ? undefined : { backPath } })

/** Leaves a page of the profile for where the profile was opened from: home and menu lead there by way of the profile. */
export const openProfileEdit = (path: string, navigate: NavigateFunction) =>
  navigate(['/home', '/mega-menu'].includes(path) ? profile : path, {
    replace: true,
    // The profile's own way back mustn't lead to itself.
    state: path === profile ? undefined : { backPath: path },
  })
