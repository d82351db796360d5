/** The browser's leave to show notifications. Some browsers have none before the app is on the home screen. */
export const notificationPermission = {
  exists: () => "Notification" in globalThis,
  isGranted: (): boolean => notificationPermission.exists() && Notification.permission === "granted",
  /** Asks the player, unless the browser knows the answer. */
  request: async (): Promise<boolean> =>
    notificationPermission.isGranted() ||
    (notificationPermission.exists() && (await Notification.requestPermission()) === "granted"),
};
