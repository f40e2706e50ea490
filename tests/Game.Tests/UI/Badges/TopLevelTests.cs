/*
 * Checks that dots for growth stop once everything is at its top level. The player is first made
 * rich enough for each kind to make an offer, then all is raised to the limit, and he is paid
 * again. Both payments matter: the first shows that the dots can light at all, the second that
 * they are not dark for want of resources.
 */
namespace Game.Tests.UI;

/// <summary>Dots that offer a next level.</summary>
public sealed class TopLevelTests : GameTest
{
    private static readonly string[] Growth =
        [RedPointKey.Training, RedPointKey.Book, RedPointKey.SectBook, RedPointKey.Mind, RedPointKey.Breakthrough, RedPointKey.Suit];

    /// <summary>
    /// Keys are matched by their beginning, so a lit badge for a single book or mind counts for its
    /// kind. The result keeps the order of Growth.
    /// </summary>
    private static List<string> Offers =>
        [.. Growth.Where(static kind => Main.redPointManager.LitByThemselves.Any(key => key.StartsWith(kind, StringComparison.Ordinal)))];

    [Fact]
    public void Nothing_offers_a_level_above_the_highest()
    {
        EnterAs(SamplePlayer.Late);
        Frames(1);
        Pay();
        Assert.Equal(Growth, Offers);

        foreach (var book in Hub.bookDataRoot.dataList)
        {
            Hub.unlockBook(book.id);
            Hub.viewBook(book);
            Hub.upgradeBook(book, book.upgradeData.maxLevel);
        }

        foreach (var mind in Hub.mindDataRoot.poolList.SelectMany(static pool => pool.list))
        {
            Hub.gainMind(mind);
            while (!mind.upgradeData.isMaxLevel)
                Hub.upgradeMind(mind);
        }

        while (!Hub.breakthroughData.isMaxLevel)
            Hub.upgradeBreakthrough();
        // Suits can share a piece, so Distinct keeps it from being raised twice.
        foreach (var piece in Hub.heroData.suitList.SelectMany(static suit => suit.equipments.Values).Distinct())
        {
            Hub.upgradeEquipmentInstanceQuality(piece, EquipmentQuality.Max - piece.quality);
            // The top level is read after the quality has been raised, so a limit that depends on
            // quality is the final one.
            Hub.upgradeEquipmentInstanceLevel(piece, piece.maxLevel);
            Hub.upgradeEquipmentInstanceSkill(piece, null, 1000);
            while (piece.NextSmithMaterials != null)
                Hub.upgradeEquipmentSmith(piece);
        }

        foreach (var training in Hub.trainingDataRoot.dataList) // at last, since inner arts raise its top level
            Hub.upgradeTraining(training, training.maxLevel - training.level);
        Pay();
        Assert.Empty(Offers);
    }

    private static void Pay()
    {
        foreach (var resource in (int[])[Resource.Gold, Resource.Focus, Resource.InternalForce, Resource.Sutongwan, Resource.Iron, Resource.Contribution])
            Hub.addResource(resource, 1e15);
        Frames(2);
    }
}
