export const AppLocale = {
  ro: { name: "ro", languageTag: "ro-RO", dateTimeFormat: "dd/MM/yy HH:mm:ss", displayName: "Română" },
  en: { name: "en", languageTag: "en-US", dateTimeFormat: "MM/dd/yy HH:mm:ss", displayName: "English" },
} as const;

export type AppLocale = (typeof AppLocale)[keyof typeof AppLocale];
