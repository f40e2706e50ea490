namespace Bake.Checks;

/// <summary>What chests look like and hold. That every draw has an outcome is tried on the loaded game, in <c>ConfigCheck</c>.</summary>
internal sealed class ChestRules : ContentRules
{
    protected override void Check()
    {
        Link("chest.config.*.category", "chest.category");
        Need("chest.config.*.pool", "chest.config.*.pool.*.rate", "chest.category.*.icon");
    }
}
