namespace Bake.Checks;

/// <summary>The charges that a breakthrough costs.</summary>
internal sealed class BreakthroughRules : ContentRules
{
    protected override void Check()
    {
        Link("breakthrough.energy", "energy.config");
    }
}
