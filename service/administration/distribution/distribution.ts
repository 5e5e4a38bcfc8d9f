import { existsSync } from "node:fs";
import { join } from "node:path";
import {
  type AppDistribution,
  defaultDistributionFor,
  type EditedDistribution,
  type PublicDownloads,
} from "../../../src/business/appDistribution";
import type { CommerceScope } from "../../../src/business/seller";
import type { ApiModule } from "../../http/api";
import { publicOrigin } from "../../publicOrigin";
import type { Store } from "../../store/openStore";
import { operatorScope } from "../platformRights";
import { distributionRules } from "./distributionRules";

const distributionSettingsIn = (store: Store) =>
  store.platformSettings<Omit<AppDistribution, "version">>("distribution");

function distributionOf(store: Store, scope: CommerceScope): AppDistribution {
  const found = distributionSettingsIn(store).find(scope);
  return found ? { ...found.data, version: found.version } : defaultDistributionFor(publicOrigin);
}

/** Where users can get the phone apps. The Android app is offered only if `folder` contains it. */
export const distribution =
  (folder: string): ApiModule =>
  (api) => {
    api.get("/distribution", (call): EditedDistribution => {
      const scope = operatorScope(call);
      return { scope, ...distributionOf(call.store, scope) };
    });

    api.put("/distribution", { history: false }, (call) => {
      const scope = operatorScope(call);
      const { version, ...addresses } = call.read(distributionRules);
      distributionSettingsIn(call.store).save(scope, addresses, version);
    });

    api.get("/public/downloads", { access: "open" }, ({ store }): PublicDownloads => {
      const { androidUrl, iosUrl, iosPublished } = distributionOf(store, "LIVE");
      return {
        androidAvailable: existsSync(join(folder, new URL(androidUrl).pathname)),
        androidUrl,
        iosAvailable: iosPublished,
        // Keep the address secret until the app is published.
        iosUrl: iosPublished ? iosUrl : "",
      };
    });
  };
