/** Whether the installed version is older than the latest; a part that is missing or unreadable forces nothing. */
export const isOlderVersion = (installed: string, latest: string) => {
  const [own, wanted] = [installed, latest].map((version) => version.split('.').slice(0, 3).map(Number))
  if ([...own!, ...wanted!].length < 6 || [...own!, ...wanted!].some(Number.isNaN)) return false
  const differing = own!.findIndex((part, index) => part !== wanted![index])
  return differing >= 0 && own![differing]! < wanted![differing]!
}
