// The page's first script: small, so that the first requests travel while the app's own script downloads and starts.
import { FirstRequests } from "#/app";
import { instanceOf } from "#/core";
import { mayBeReturn } from "#/platform";

if (!mayBeReturn()) instanceOf(FirstRequests);
