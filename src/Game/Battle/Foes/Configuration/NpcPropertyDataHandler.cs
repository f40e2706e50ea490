namespace Game.Battle;

/// <summary>Loads the bodies of the hero's allies. Their categories are loaded before them.</summary>
public sealed class NpcPropertyDataHandler : SimpleConfigHandler<FoePropertyConfigRoot, NpcPropertyDataHandler>
{
    public override string module => "npcProperty";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        foreach (var property in configRoot.configs.Values)
            property.reload(NpcCategoryDataHandler.Instance.configRoot);
    }
}
