import { Brand } from "#/config";

export const HomePage = () => <h1 data-testid="homePage">{Brand.fromEnvironment().displayName}</h1>;
