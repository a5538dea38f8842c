/*
 * Supplies default texts in English and French, which lie beneath whatever a text file brings
 * along. For one namespace, `withBuiltInTexts` starts from an empty object and merges up to three
 * layers in order: English, French if the language code starts with a lower-case "fr", and the
 * caller's texts. The order decides who wins, so the caller's layer has to stay last. A layer
 * without that namespace is skipped; an unknown namespace without texts of its own gives an empty
 * object. Placeholders such as `{{name}}` pass through unfilled.
 */
import { deepMerge } from '#/lib/objects.ts'

/** Texts by namespace, as the text files have them. */
type Texts = Partial<Record<string, object>>

/** The texts that the backend doesn't have, and what the error page says when none could ever be fetched. */
const english: Texts = {
  common: {
    close: 'Close',
    loadingText: 'Loading…',
    showPassword: 'Show the password',
    removed: 'Removed: {{name}}',
    notReady: 'This page is not ready yet.',
    notFound: { title: 'Page not found', text: 'There is no page at this address.' },
    nothingToSign: 'There is nothing to sign yet.',
    lostCorrection: {
      title: 'Your correction may not have arrived',
      text: 'Please send it again.',
    },
    noTexts: 'This page could not be loaded. Please check your connection.',
    header: { back: 'Back' },
    error: {
      title: 'Something went wrong',
      description: 'The app ran into a problem. Reload it to go on.',
      button: 'Reload',
      notificationTimeoutError: 'The server took too long to answer. Please try again.',
    },
    carousel: { previous: 'Previous', next: 'Next', slide: 'Show {{number}} of {{count}}' },
    calendar: {
      selectDate: 'Choose a date',
      selectTime: 'Choose a time',
      previousMonth: 'Previous month',
      nextMonth: 'Next month',
      chooseYear: 'Choose a year',
      year: 'Year',
      month: 'Month',
      day: 'Day',
      hours: 'Hours',
      minutes: 'Minutes',
      empty: 'Empty',
      yearLetter: 'Y',
      dayLetter: 'D',
    },
  },
  documents: {
    lostFiles: {
      title: 'Please add your files again',
      text: 'The app has started anew. What you have typed is still there, but not these files: {{lost}}',
    },
    'error-dialog': {
      fileEmpty: 'This file is empty',
      fileEmptyText: 'There is nothing in it. Please choose another one.',
    },
  },
  'event-requests': { noRequests: 'You have not asked for an absence yet' },
  onboardingPayment: {
    otherAdjustments: {
      otherIncome: 'Other income',
      deductions: 'Deductions',
      extraWithholding: 'Extra withholding',
    },
  },
  home: {
    home: {
      actions: { call: 'Call', directions: 'Directions', absence: 'Report an absence', checkIn: 'Check in' },
    },
  },
  'job-search': { 'job-search': { noBranches: 'We found no branch there. Try a larger town nearby.' } },
  skills: {
    verified: 'Verified',
    unverified: 'Unverified',
    noSkillsYet: "You haven't added any skills yet.",
    addFirstSkill: 'Add a skill',
  },
  'timesheet-details': { notSaved: 'Not saved', discard: 'Discard these hours' },
  validation: { notPossible: "This date or time isn't possible" },
  photo: {
    turn: 'Turn',
    mirror: 'Mirror',
    cropArea: 'What remains of the picture',
    resize: 'Make it larger or smaller',
  },
}

/**
 * Laid over the English texts, so a key must sit on the same path as there to replace its
 * counterpart; one left out here shows in English. That holds for the whole namespace
 * `onboardingPayment`, whose labels stay English for French readers unless the text file has them.
 * Placeholders keep their English names, `{{number}}` and `{{count}}` for example, since only the
 * words around them are translated. Where a name appears twice, as in `home.home` or
 * `'job-search'`, the outer one is the namespace that `withBuiltInTexts` looks up and the inner
 * one a key within its texts.
 */
const french: Texts = {
  common: {
    close: 'Fermer',
    loadingText: 'Chargement…',
    showPassword: 'Afficher le mot de passe',
    removed: 'Supprimé : {{name}}',
    notReady: 'Cette page n’est pas encore prête.',
    notFound: { title: 'Page introuvable', text: 'Il n’y a aucune page à cette adresse.' },
    nothingToSign: 'Il n’y a encore rien à signer.',
    lostCorrection: {
      title: 'Votre correction n’est peut-être pas arrivée',
      text: 'Veuillez la renvoyer.',
    },
    noTexts: 'Cette page n’a pas pu être chargée. Vérifiez votre connexion.',
    header: { back: 'Retour' },
    error: {
      title: 'Un problème est survenu',
      description: 'L’application a rencontré un problème. Rechargez-la pour continuer.',
      button: 'Recharger',
      notificationTimeoutError: 'Le serveur a mis trop de temps à répondre. Veuillez réessayer.',
    },
    carousel: { previous: 'Précédent', next: 'Suivant', slide: 'Afficher {{number}} sur {{count}}' },
    calendar: {
      selectDate: 'Choisir une date',
      selectTime: 'Choisir une heure',
      previousMonth: 'Mois précédent',
      nextMonth: 'Mois suivant',
      chooseYear: 'Choisir une année',
      year: 'Année',
      month: 'Mois',
      day: 'Jour',
      hours: 'Heures',
      minutes: 'Minutes',
      empty: 'Vide',
      yearLetter: 'A',
      dayLetter: 'J',
    },
  },
  documents: {
    lostFiles: {
      title: 'Veuillez ajouter vos fichiers de nouveau',
      text: 'L’application a redémarré. Votre saisie est conservée, mais pas ces fichiers : {{lost}}',
    },
    'error-dialog': {
      fileEmpty: 'Ce fichier est vide',
      fileEmptyText: 'Il ne contient rien. Veuillez en choisir un autre.',
    },
  },
  'event-requests': { noRequests: 'Vous n’avez encore demandé aucune absence' },
  home: {
    home: {
      actions: { call: 'Appeler', directions: 'Itinéraire', absence: 'Signaler une absence', checkIn: 'Pointer' },
    },
  },
  'job-search': {
    'job-search': { noBranches: 'Aucune succursale trouvée. Essayez une ville plus grande à proximité.' },
  },
  skills: {
    verified: 'Vérifiée',
    unverified: 'Non vérifiée',
    noSkillsYet: 'Vous n’avez pas encore ajouté de compétences.',
    addFirstSkill: 'Ajouter une compétence',
  },
  'timesheet-details': { notSaved: 'Non enregistré', discard: 'Abandonner ces heures' },
  validation: { notPossible: 'Cette date ou cette heure n’est pas possible' },
  photo: { turn: 'Pivoter', mirror: 'Inverser', cropArea: 'Ce qui reste de l’image', resize: 'Agrandir ou réduire' },
}

/** What a text file must have: the file's own texts win, and a language without built-in ones speaks English. */
export const withBuiltInTexts = (language: string, namespace: string, texts: object = {}) =>
  [english[namespace], language.startsWith('fr') && french[namespace], texts].reduce<object>(
    (all, some) => (some ? deepMerge(all, some) : all),
    {},
  )
