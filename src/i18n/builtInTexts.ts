/** What the error page says when no texts could ever be fetched; by namespace, as the text files have them. */
export const builtInTexts: Partial<Record<string, object>> = {
  common: {
    close: 'Close',
    loading: 'Loading',
    error: {
      title: 'Something went wrong',
      description: 'The app ran into a problem. Reload it to go on.',
      button: 'Reload',
    },
  },
}
