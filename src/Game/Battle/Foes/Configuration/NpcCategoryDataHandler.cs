namespace Game.Battle;

/// <summary>Which classes play which role of helpers of the hero.</summary>
public sealed class NpcCategoryDataHandler : SimpleProtoBufConfigHandler<FoeCategoryConfigRoot, NpcCategoryDataHandler>
{
    public override string module => "npcCategory";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new FoeCategoryConfigRoot();
    }
}
