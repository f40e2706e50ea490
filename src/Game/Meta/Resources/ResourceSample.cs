/*
 * Gives a sample player his starting funds: Grow adds an amount for each Purse entry, then three
 * grades of forge material, all booked through hub.addResource.
 */
namespace Game.Meta;

/// <summary>The resources of sample players. Energies, points and tickets are set by the samples of their features.</summary>
public sealed class ResourceSample : SampleShare
{
    private static readonly (int Id, int Mid, int Late)[] Purse =
    [
        (Resource.Gold, 250_000, 48_000_000), (Resource.Gem, 2_400, 36_000), (Resource.Iron, 8_000, 420_000),
        (Resource.Contribution, 100, 600), (Resource.InternalForce, 60, 4_800),
        (Resource.Key1, 12, 80), (Resource.Key2, 5, 40), (Resource.Key3, 1, 20), (Resource.Key4, 0, 10),
    ];

    protected override SampleTurn Turn => SampleTurn.Funds;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var (id, mid, late) in Purse)
            hub.addResource(id, player.Between(mid, late), Channel);
        // The ids must follow on from CommonForgeMat1. Higher grades get less: a drawn 600 becomes
        // 600, 300 or 200 for grades 0, 1 and 2.
        for (var grade = 0; grade < 3; grade++)
            hub.addResource(Resource.CommonForgeMat1 + grade, player.Between(40, 900) / (grade + 1), Channel);
    }
}
