namespace Bake.Checks;

/// <summary>Looks and contents of chests. Whether every draw has a result is tested on the loaded game, in <c>ConfigCheck</c>.</summary>
internal sealed class ChestRules : ContentRules
{
    protected override void Check()
    {
        Link("chest.config.*.category", "chest.category");
        Need("chest.config.*.pool", "chest.config.*.pool.*.rate", "chest.category.*.icon");
    }
}
