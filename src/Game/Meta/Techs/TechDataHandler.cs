namespace Game.Meta;

/// <summary>Techniques strengthen books for the length of a run.</summary>
public sealed class TechDataHandler : SimpleDataHandler<TechConfigRoot, TechDataRoot, TechDataHandler>
{
    public override string module => "tech";
}
