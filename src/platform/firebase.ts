export interface FirebaseSettings {
  apiKey: string;
  appId: string;
  projectId: string;
  messagingSenderId?: string;
  measurementId?: string;
  /** The public key of the project's web push certificate. */
  vapidKey?: string;
}

/** The default Firebase app. Its packages are downloaded only by builds that have its settings. */
export async function firebaseApp(settings: FirebaseSettings) {
  const { getApps, initializeApp } = await import("firebase/app");
  return getApps()[0] ?? initializeApp(settings);
}
