namespace Server.Tests;

/// <summary>What the player should own, according to what the screens have shown.</summary>
internal sealed class EquipmentLedger
{
    /// <summary>The assumed worth of an item in iron, which is more than any item gives when it is dismantled.</summary>
    private const double WorthOfPiece = 1000;

    private static readonly int[] Stones = [Resource.ResetStone1, Resource.ResetStone2];

    private static readonly int[] Resources =
    [
        Resource.Iron, Resource.Gold, Resource.Gem, Resource.CommonForgeMat1, Resource.CommonForgeMat2, Resource.CommonForgeMat3,
        Resource.Key1, Resource.Key2, Resource.Key3, Resource.Key4, .. Stones,
    ];

    private readonly Dictionary<int, double> resources = [], pieces = [];

    public EquipmentLedger(EducationData hub)
    {
        foreach (var id in Resources)
            resources[id] = hub.resourceCount(id);
        foreach (var kind in hub.equipmentDataRoot.dataList)
            pieces[kind.id] = kind.instanceCount;
    }

    /// <summary>The reset stones. No step gives any, so a step that costs one cannot be part of an endless circle.</summary>
    public double StonesLeft => Stones.Sum(stone => resources[stone]);

    /// <summary>
    /// All holdings as one number, with what resetting this item would give. If no step raises it, no circle of steps can end
    /// with more than it began with.
    /// </summary>
    public double WorthWith(EducationData hub, EquipmentInstance piece) => resources.Values.Sum() + WorthOfPiece * pieces.Values.Sum()
        + (piece.deleted ? 0 : hub.getRewardByResetEquipment(piece, 0, out _).Concat(hub.getRewardByResetEquipmentSmith(piece))
            .Sum(static entry => entry.count * (entry.rewardType == SimpleRewardType.Equipment ? WorthOfPiece : 1)));

    public void Pay(int resource, double count) => resources[resource] -= count;

    public void Pay(IEnumerable<EquipmentInstance> spares)
    {
        foreach (var spare in spares)
            pieces[spare.config.id]--;
    }

    public void GetPieces(int kind, double count) => pieces[kind] += count;

    /// <summary>Adds what a window has shown. The item that a reset shows beside its refund is not new.</summary>
    public void Get(IEnumerable<SimpleRewardConfig> shown)
    {
        foreach (var entry in shown.Where(static entry => entry.rewardType != SimpleRewardType.EquipmentInstance))
            (entry.rewardType == SimpleRewardType.Equipment ? pieces : resources)[entry.rewardId] += entry.count;
    }

    /// <summary>Accepts the current gold, because foes drop gold while frames pass.</summary>
    public void AcceptLoot(EducationData hub) => resources[Resource.Gold] = hub.resourceCount(Resource.Gold);

    public void Audit(EducationData hub, string step)
    {
        foreach (var id in Resources)
        {
            // Levels cost fractions of iron, which the screens round.
            var owned = hub.resourceCount(id);
            if (Math.Abs(owned - resources[id]) >= (id == Resource.Iron ? 1 : 0.001))
                Assert.Fail($"{step}: {owned} of resource {id}, but the screens said {resources[id]}");
            resources[id] = owned;
        }

        foreach (var kind in hub.equipmentDataRoot.dataList)
        {
            if (kind.instanceCount != pieces[kind.id])
                Assert.Fail($"{step}: {kind.instanceCount} of equipment {kind.id}, but the screens said {pieces[kind.id]}");
        }
    }
}
