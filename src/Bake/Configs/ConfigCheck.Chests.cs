using Bake.Checks;
using Game.Meta;

namespace Bake.Configs;

/// <summary>Checks that every draw has a result: for the chests of the file, and for those that rewards describe by digits.</summary>
internal sealed partial class ConfigCheck
{
    private const string ChestKey = "chest";

    private static string? FaultOf(ChestConfig? chest, ChestOpener opener)
    {
        if (chest == null)
            return "does not exist";

        // The pool changes only at these borders, so one test for each is enough.
        var pools = chest.originPoolList;
        var borders = pools.Select(pool => pool.maxStage).Where(stage => stage < 1_000_000).Prepend(0);
        if (chest.count > (chest.certainChestConfig?.count ?? 0) && borders.Any(stage => !pools.Exists(pool => pool.isEffective(stage))))
            return "has no pool at some stage";
        if (pools.Exists(pool => pool.type is ChestPoolType.Equipment or ChestPoolType.EquipmentChip && !opener.AlwaysFindsEquipment(pool)))
            return "has a pool that no equipment fits";
        if (pools.Exists(pool => pool.type == ChestPoolType.Random && pool.maxCount.Count < pool.reward.count))
            return "has a random pool without a maxCount for each reward";
        return chest.certainChestId > 0 ? FaultOf(chest.certainChestConfig, opener) : null;
    }

    private void FindEmptyChests()
    {
        if (ChestDataHandler.Instance.configRoot is not { } chests || EquipmentDataHandler.Instance.configRoot is not { } equipment)
            return;

        var tables = new WrittenTables(new ContentFolder(contentFolder, []));
        var opener = new ChestOpener(equipment.configList, 0, ChestDataRoot.WeightsFor(WeaponCategory.Fist));
        var rewards = tables.Everything.Select(
            entry => (Name: entry is { Name: "key", At.IsText: true } ? entry.At.AsText() : entry.Name, entry.At))
            .Where(entry => entry.Name.StartsWith(ChestKey)).Select(entry => (Name: entry.Name[ChestKey.Length..], entry.At));
        foreach (var (name, at) in tables.Rows("chest.config").Concat(rewards))
        {
            if (int.TryParse(name, out var id) && FaultOf(chests.getConfig(id), opener) is { } fault)
                mistakes.Add(at.Mistake($"chest {id} {fault}"));
        }
    }
}
