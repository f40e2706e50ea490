namespace Bake.Checks;

/// <summary>Two members can finish every task of a clan, and every level has a boss.</summary>
internal sealed class ClanRules : ContentRules
{
    protected override void Check()
    {
        Link("clan.trial.trialRules.*.killReward.?", "object.config.*.key");
        Link("clan.trial.places.*.reward.?", "object.config.*.key");
        Link("clan.memTask.*.chestId.*", "chest.config");
        Need("clan.trial.trialRules.*.pool.0", "clan.trial.trialRules.*.hpRate");
        Link("clan.trial.trialRules.*.pool.*", "trial25.wave");
        foreach (var task in Tables.At("clan.memTask.*"))
        {
            if (!(2 * task["eachLimit"]?.AsDouble() >= task["maxLimit"]?.AsDouble()))
                Refuse(task, "two members must be able to reach 'maxLimit' with their 'eachLimit'");
        }

        foreach (var clan in Tables.At("clan"))
        {
            for (var level = clan["startLevel"]?.AsDouble(); level <= clan["maxLevel"]?.AsDouble(); level++)
            {
                if (!Tables.At("clan.trial.trialRules.*")
                    .Any(rule => rule["beginLevel"]?.AsDouble() <= level && level <= rule["endLevel"]?.AsDouble()))
                    Refuse(clan, $"no entry of 'trialRules' is for level {level}");
            }
        }
    }
}
