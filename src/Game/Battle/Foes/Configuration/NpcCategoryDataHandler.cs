namespace Game.Battle;

/// <summary>Loads which state classes play the roles of the hero's allies.</summary>
public sealed class NpcCategoryDataHandler : SimpleProtoBufConfigHandler<FoeCategoryConfigRoot, NpcCategoryDataHandler>
{
    public override string module => "npcCategory";

    protected override FoeCategoryConfigRoot EmptyConfig => new();
}
