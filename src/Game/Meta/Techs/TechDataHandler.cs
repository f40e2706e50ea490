namespace Game.Meta;

/// <summary>Loads and holds the techs, which strengthen the hero for one run.</summary>
public sealed class TechDataHandler : SimpleDataHandler<TechConfigRoot, TechDataRoot, TechDataHandler>
{
    public override string module => "tech";
}
