import { writeFileSync } from "node:fs";
import { expect, startOfJourney, test } from "../e2e/drivers/journey";
import { brandOf } from "../sandbox/core/brands";
import { checkInCalm } from "./calm";
import { runErrand } from "./errands";
import { preparePlayers } from "./players";
import { Run } from "./run";

const seeds = (process.env.SEEDS ?? "1,2,3,4,5,6").split(",").map(Number);
const brand = brandOf(undefined);
const steps = Number(process.env.STEPS ?? 1000);

for (const seed of seeds) {
  test.describe(() => {
    test.use({
      brand: brand.code,
      world: { seed, calm: false },
      preferences: { consent_given: true, crashlytics: true },
      geolocation: { latitude: 46.7712, longitude: 23.6236 },
      permissions: ["geolocation"],
    });

    test(`seed ${seed}`, async ({ app, sandbox }, info) => {
      const run = new Run(app, seed, (name) => info.outputPath(name));
      await preparePlayers(sandbox);
      await sandbox.run("odds-rate", { perSecond: 2 });
      await app.open();
      const saveSteps = () => writeFileSync(info.outputPath("steps.txt"), run.log.join("\n"));
      // A run that stands still must show where.
      const saving = setInterval(saveSteps, 5000);
      while (run.steps < steps) {
        const calmAt = Math.min(steps, run.steps + run.random.int(30, 90));
        while (run.steps < calmAt) await runErrand(run);
        await checkInCalm(run);
      }
      clearInterval(saving);
      saveSteps();
      const summary = await run.tally.summary(startOfJourney);
      // A player who hardly gets as far as that finds nothing wrong with it either.
      const tickets = Number(/(\d+) booked: sport stake/.exec(summary)?.[1] ?? 0);
      if (steps >= 500 && tickets < steps / 250) await run.report(`only ${tickets} tickets have been placed`);
      console.log(`${brand.name}, seed ${seed}: ${run.steps} steps\n${summary}`);
      expect(run.findings, `BRAND=${brand.code} SEEDS=${seed} STEPS=${steps} npm run soak`).toEqual([]);
    });
  });
}
