namespace Game.Battle;

/// <summary>Loads which state classes play the roles of foes.</summary>
public sealed class FoeCategoryDataHandler : SimpleProtoBufConfigHandler<FoeCategoryConfigRoot, FoeCategoryDataHandler>
{
    public override string module => "foeCategory";

    protected override FoeCategoryConfigRoot EmptyConfig => new();
}
