namespace Bake.Checks;

/// <summary>Every score of the arena has a tier, and every theme pays each of its tiers.</summary>
internal sealed class RankRules : ContentRules
{
    protected override void Check()
    {
        Link("ptt.cycle.*", "ptt.config");
        foreach (var (id, theme) in Tables.At("ptt.config").SelectMany(themes => themes.Fields))
        {
            var tiers = (theme["pvpTier"] ?? Tables.At("ptt.pvpTier").FirstOrDefault())?.Items ?? [];
            foreach (var (place, tier) in tiers.Index())
            {
                if (tier["max"]?.AsDouble() != tiers.ElementAtOrDefault(place + 1)?["min"]?.AsDouble())
                    Refuse(tier, "a tier's 'max' is the next one's 'min', and the last tier has none");
            }

            foreach (var board in Tables.At("rank.config.*"))
            {
                if (board["rule"]?[id]?.Items.Count != tiers.Count || board["rule1"]?[id] == null)
                    Refuse(board, $"theme {id} needs a 'rule' for each of its {tiers.Count} tiers, and a 'rule1'");
            }
        }
    }
}
