using Game.Events;
using Game.Store;

namespace Bake.Checks;

/// <summary>The battle pass and the stage passes have a row for each level. Every pass on sale uses up a whole day's ration.</summary>
internal sealed class PassRules : ContentRules
{
    private static readonly HashSet<string> SoldAs =
    [
        ShopProductType.battlePass, ShopProductType.signIn, ShopProductType.bounty,
        .. WYBZFace.All.SelectMany(static face => new[] { face.Module, face.Module + "2" }),
    ];

    protected override void Check()
    {
        Link("battlePass.open", "open.config");
        Need("battlePass.config.*.task", "battlePass.config.*.task.*.list");
        foreach (var module in WYBZFace.All.Select(static face => face.Module).Append("battlePass"))
        {
            Need($"{module}.cycle", $"{module}.active");
            Link($"{module}.cycle.list.*", $"{module}.config");
            var levels = Tables.At($"{module}.active.list.*").Count();
            foreach (var rows in Tables.At($"{module}.config.*.reward").Where(rows => rows.Fields.Count != levels))
                Refuse(rows, $"the pass has {levels} levels, and needs a row for each");
        }

        var products = ShopProductDataHandler.Instance.configRoot;
        Judge("shopProduct.config", products?.configs, product => SoldAs.Contains(product.Type) && !products!.Ration.IsWholeDay(product)
            ? "a pass takes a whole day's ration: enter its worth in shopProduct/ration.json"
            : null);
    }
}
