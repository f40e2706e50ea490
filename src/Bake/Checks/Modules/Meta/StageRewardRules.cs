namespace Bake.Checks;

/// <summary>Rewards for clearing a stage for the first time.</summary>
internal sealed class StageRewardRules : ContentRules
{
    protected override void Check()
    {
        var named = Tables.Named("object.config.*.key").Select(row => row.Name).ToHashSet();
        named.UnionWith(Tables.Rows("player.title").Select(row => $"title{row.Name}"));
        named.UnionWith(Tables.Rows("randomVanity.config").Select(row => $"randomVanity{row.Name}"));
        foreach (var (key, at) in Tables.Named("stageReward.config.*.reward.?"))
        {
            // A lent weapon has no row of its own in the table of objects: that of the weapon itself counts.
            if (!named.Contains(key.Replace("equipmentTryUse", "equipment", StringComparison.Ordinal)))
                Refuse(at, $"there is no '{key}' in object.config.*.key");
        }
    }
}
