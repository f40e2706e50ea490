/*
 * Links cells to rewards and rewards to one another, then checks by type the rewards whose fields
 * must agree in number. Each loop picks its rows by "type", so a reward of another type gets only
 * the links. The sums for a raid are in IsPlayable, which answers yes or no and leaves the refusal
 * to Check.
 */
using Engine;

namespace Bake.Checks;

/// <summary>The board fits its picture, every cell leads to a reward, and every raid can be played with twelve bags.</summary>
internal sealed class TourRules : ContentRules
{
    private const int Stones = 40;
    private const int Bags = 12;
    private const int Cards = 9;

    protected override void Check()
    {
        Need("tour.config.*.rewardId", "tour.reward.*.type");
        Link("tour.config.*.rewardId", "tour.reward");
        Link("tour.reward.*.base", "tour.reward");
        Link("tour.reward.*.rewardPool.*", "tour.reward");
        foreach (var board in Tables.At("tour.config").Where(static board => board.Fields.Count != Stones))
            Refuse(board, $"the board has {Stones} stones");

        foreach (var reward in Tables.At("tour.reward.*").Where(static reward => reward["type"]?.AsText() is "chance" or "debuff"))
        {
            // If both lists are missing, the counts are both null and pass; if only one is
            // missing, the row is refused.
            if (reward["descList"]?.Items.Count != reward["pictureList"]?.Items.Count)
                Refuse(reward, "each text in 'descList' needs its picture in 'pictureList'");
        }

        foreach (var reward in Tables.At("tour.reward.*").Where(static reward => reward["type"]?.AsText() == "rob"))
        {
            if (reward["rob"] is not { } rob || !IsPlayable(rob))
                Refuse(reward, $"a raid needs 'rob' with {Bags} bags, enough of each outcome, and steps that they can fill");
        }

        foreach (var chest in Tables.At("tour.reward.*").Where(static reward => reward["type"]?.AsText() == "friendChestOpen"))
        {
            // The pattern demands at least one tier, and a tier without 'rate' counts as null,
            // which differs from the number of cards.
            if (chest["house"]?.Items is not [_, ..] tiers || tiers.Exists(static tier => tier["rate"]?.Items.Count != Cards))
                Refuse(chest, $"the friend chest needs tiers in 'house', each with a 'rate' for each of its {Cards} cards");
        }
    }

    /// <summary>
    /// Needs exactly two steps, the least and the most, and a 'count' of equal outcomes to reach.
    /// </summary>
    private static bool IsPlayable(PlacedJson rob)
    {
        if (rob["step"]?.Items is not [var least, var most] || rob["count"]?.AsWhole() is not { } wanted)
            return false;

        var bags = rob["probability"]?.Items.ConvertAll(static outcome => outcome["count"]?.AsWhole() ?? 0) ?? [];
        // The sum is tested first, so Min is not called on an empty list. The other outcomes can
        // fill at most wanted - 1 steps each without reaching the count themselves. With four
        // outcomes of 3 bags and wanted 3, that is 3 * 2 = 6 steps, so 'most' may be 9 but not 10.
        return bags.Sum() == Bags && bags.Min() >= wanted
            && least.AsWhole() >= wanted && most.AsWhole() - wanted <= (bags.Count - 1) * (wanted - 1);
    }
}
