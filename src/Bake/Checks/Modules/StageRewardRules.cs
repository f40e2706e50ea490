namespace Bake.Checks;

/// <summary>What a first clearing pays.</summary>
internal sealed class StageRewardRules : ContentRules
{
    protected override void Check()
    {
        var named = Tables.Named("object.config.*.key").Select(row => row.Name).ToHashSet();
        named.UnionWith(Tables.Rows("player.title").Select(row => $"title{row.Name}"));
        named.UnionWith(Tables.Rows("randomVanity.config").Select(row => $"randomVanity{row.Name}"));
        foreach (var (key, at) in Tables.Named("stageReward.config.*.reward.?"))
        {
            // A weapon that is only lent has no row but its own.
            if (!named.Contains(key.Replace("equipmentTryUse", "equipment", StringComparison.Ordinal)))
                Refuse(at, $"there is no '{key}' in object.config.*.key");
        }
    }
}
