import { UserModel } from "#/session";
import { PlexeonNotificationsModel } from "./notices/plexeon-notifications-model";
import { PlayerDataModel } from "./player-data/player-data-model";
import { PlexeonModel } from "./plexeon-model";

export function startContent() {
  void PlexeonNotificationsModel.instance.getNotifications();
  void PlexeonModel.instance.getFooters();
  UserModel.instance.profileLoaded.subscribe(({ playerId }) => void PlayerDataModel.instance.load(playerId));
}
