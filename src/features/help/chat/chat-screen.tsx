import { useEffect, useRef, useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { VipModel } from "#/features/player/vip";
import { NavigatorService, type ScreenProps } from "#/navigation";
import { isLargeScreen, openExternally, PlatformWebView } from "#/platform";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";
import { CenteredSpinner, classes, ErrorState, IconButton, usePageName } from "#/ui";
import { pageCallOf } from "../page-call";
import { ChatModel } from "./chat-model";
import { type ChatCommand, chatPageAddress, forgettingCommands, placeOfLink } from "./chat-page";
import { ChatVisit } from "./chat-visit";
import css from "./chat-screen.module.css";

/** A frame does not tell that its page has failed: only the silence does. */
const patience = 20_000;

export default function ChatScreen({ close }: ScreenProps<"chatRoute">) {
  const page = useRef<{ postMessage: (data: unknown) => void }>(null);
  const [status, setStatus] = useState<"loading" | "failed" | "open">("loading");
  const [visit] = useState(() => new ChatVisit());
  const user = UserModel.instance;
  const url = chatPageAddress();
  const send = (commands: ChatCommand[]) => page.current?.postMessage({ commands });

  useSubscription(user.sessionEnded, () => send([...forgettingCommands(), ["close"]]));
  useEffect(() => {
    if (status !== "loading") return undefined;
    const timer = setTimeout(() => setStatus("failed"), patience);
    return () => clearTimeout(timer);
  }, [status]);

  async function introduce() {
    await user.whenKnown();
    if (page.current) send(visit.begin(user.profile.peek(), VipModel.instance.currentLevel.peek()));
  }

  function follow(address: string) {
    const place = placeOfLink(address);
    if (place === "chat") send([["navigate", address]]);
    if (place === "outside") openExternally(address);
    if (place !== "app") return;
    NavigatorService.instance.showHome({ selectedPage: "casino" });
    NavigatorService.instance.openLink(address);
  }

  function hear(message: unknown, origin: string) {
    if (origin !== new URL(url).origin) return;
    const { handler, argument } = pageCallOf(message);
    if (handler === "webWidgetOpenedCallback") {
      visit.opened();
      setStatus("open");
    }
    if (handler === "chatStartedCallback") visit.isEndOfOther = false;
    if (handler === "chatCloseCallback" || (handler === "chatEndedCallback" && !visit.isEndOfOther)) close();
    if (handler === "unreadMessagesCallback") ChatModel.instance.updateUnreadMessages(true);
    if (handler === "linkTapped") follow(argument);
  }

  usePageName("Chat");
  return (
    <div class={classes(css.screen, isLargeScreen() && css.large)} data-testid="chatScreen">
      <header class={css.bar}>
        <h1>Chat</h1>
        <IconButton icon="ui/close" label={UtilsLocale.current.close} onPressed={() => close()} />
      </header>
      <div class={css.body}>
        {status !== "failed" && (
          <PlatformWebView
            kind="chat"
            url={url}
            title="Chat"
            controller={page}
            onLoad={() => void introduce()}
            onMessage={hear}
          />
        )}
        {status !== "open" && (
          <div class={css.cover}>
            {status === "failed" ? <ErrorState onRetry={() => setStatus("loading")} /> : <CenteredSpinner />}
          </div>
        )}
      </div>
    </div>
  );
}
