import type { ComponentChildren } from "preact";
import { useEffect, useState } from "preact/hooks";
import { UserModel } from "#/session";
import { CenteredSpinner } from "#/ui";

interface Props {
  /** Nobody has come. */
  onGuest: () => void;
  children: ComponentChildren;
}

/** A screen for players waits for one who is on the way. */
export function PlayerGate({ onGuest, children }: Props) {
  const visitor = UserModel.instance.visitor.value;
  const [isWaiting, setWaiting] = useState(visitor === "arriving");
  useEffect(() => {
    if (visitor === "arriving") return;
    if (isWaiting && visitor === "guest") onGuest();
    setWaiting(false);
  }, [visitor, isWaiting, onGuest]);
  return isWaiting ? <CenteredSpinner /> : children;
}
