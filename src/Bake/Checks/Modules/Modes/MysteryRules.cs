namespace Bake.Checks;

/// <summary>Everything that a mystery can draw exists, and the player's level in it is saved.</summary>
internal sealed class MysteryRules : ContentRules
{
    private const string Drawn = "mystery.reward.*.weapon.*.equipment.*.list.*";

    protected override void Check()
    {
        Link(Drawn, "equipment.config");
        Link(Drawn, "mystery.chapter");
        Link("mystery.config.*.quality.*.weights.*.quality", "mystery.reward.*.quality");
        Link("mystery.config.*.weapon.*", "mystery.reward.*.weapon.*.weaponType");
    }
}
